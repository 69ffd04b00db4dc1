#include "game/Managers/Chat/BlurredSpritesManager.h"

#include "engine/Assets/Sprites.h"
#include "engine/Draw/Renderer.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"

#include <fmt/format.h>

BlurredSpritesManager::BlurredSpritesManager() {
    // Prepares the renderer for its first blur at the start, and not when the first photo arrives in a chat. Drawn at a
    // sixth of its size, the picture needs smaller copies, as photos do.
    GetBlurredSprite(Sprites::Make("", Pixels::Blank(6, 6)), 6, 1);
}

SpriteRef BlurredSpritesManager::GetBlurredSprite(const SpriteRef& source, std::string_view blurConfigId) {
    GameBalance* balance = Game::GameBalance();
    const BlurConfig* config = balance ? balance->BlurConfig() : nullptr;
    const BlurPlacementConfig placement = config ? config->GetConfig(blurConfigId) : BlurPlacementConfig();
    return GetBlurredSprite(source, placement.sizeDivisor, placement.samples);
}

SpriteRef BlurredSpritesManager::GetBlurredSprite(const SpriteRef& source, int sizeDivisor, int samples) {
    // Without a renderer, nothing is drawn anyway.
    if (!source || !Renderer::Current()) return source;
    std::erase_if(_copies, [](const auto& entry) { return entry.second.Blurred.expired(); });
    Copy& copy = _copies[{source.get(), sizeDivisor, samples}];
    // Another picture may have the address of a released one.
    if (SpriteRef known = copy.Blurred.lock(); known && copy.Source.lock() == source) return known;

    const Vec2 size = source->Part.Size() / static_cast<float>(std::max(sizeDivisor, 1));
    const int width = std::max(1, static_cast<int>(std::nearbyint(size.X)));
    const int height = std::max(1, static_cast<int>(std::nearbyint(size.Y)));
    const auto picture = Renderer::Current()->Blur(*source, width, height, static_cast<float>(std::max(samples, 1)));
    const float density = static_cast<float>(width) / std::max(source->Size().X, 1.f);
    const SpriteRef blurred =
        Sprites::Make(fmt::format("Blurred [{}], d:{} s:{}", source->Name, sizeDivisor, samples), picture, density);
    copy = {source, blurred};
    return blurred;
}
