#include "engine/Assets/Bundle.h"

// What the assets of a bundle become for the game. Pictures can turn into pixels on any thread, but into textures only
// on the main one.

static SpriteRef MakeSprite(std::string_view name, const Pixels& pixels) {
    const Vec2 size{static_cast<float>(pixels.Width), static_cast<float>(pixels.Height)};
    return std::make_shared<Sprite>(
        Sprite{.Name = std::string(name), .Picture = std::make_shared<Texture>(pixels), .Part = {{}, size}});
}

void Bundle::Decode(Asset& asset) {
    if (!asset.Decoded.empty()) return;
    std::vector<Pixels> decoded;
    for (const auto picture : asset.Pictures)
        decoded.push_back(Pixels::Decode(picture));
    asset.Decoded = std::move(decoded);
}

Task<BundleRef> Bundle::OpenAsync(std::string path) {
    return Tasks::OnWorker([path = std::move(path)] {
        const BundleRef bundle = OpenFile(path);
        for (Asset& asset : bundle->_assets) {
            try {
                Decode(asset);
            } catch (const Error&) {
                // Whoever loads this picture hears of it; the other assets are fine.
            }
        }
        return bundle;
    });
}

template <>
std::shared_ptr<const Sprite> Bundle::Load(std::string_view name) {
    Asset* asset = Find(name, AssetKind::Sprite);
    if (!asset) return nullptr;
    if (const auto held = asset->InUse.lock()) return std::static_pointer_cast<const Sprite>(held);
    Decode(*asset);
    const SpriteRef sprite = MakeSprite(name, asset->Decoded[0]);
    asset->Decoded.clear();
    asset->InUse = sprite;
    return sprite;
}

template <>
std::shared_ptr<const IconsAsset> Bundle::Load(std::string_view name) {
    Asset* asset = Find(name, AssetKind::Icons);
    if (!asset) return nullptr;
    if (const auto held = asset->InUse.lock()) return std::static_pointer_cast<const IconsAsset>(held);
    Decode(*asset);
    const auto icons = std::make_shared<const IconsAsset>(
        IconsAsset{MakeSprite("icon", asset->Decoded[0]), MakeSprite("avatar", asset->Decoded[1]), asset->Pivot});
    asset->Decoded.clear();
    asset->InUse = icons;
    return icons;
}
