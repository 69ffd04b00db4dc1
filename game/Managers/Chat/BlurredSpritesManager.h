#pragma once

#include "engine/Core/Ref.h"
#include "engine/Draw/Texture.h"
#include "game/Assets/Blur/BlurConfig.h"

#include <map>
#include <tuple>

/// Creates blurred copies of pictures. Each copy is shared by all images that show it, and released with the last of
/// them.
///
///     image->SetSprite(Game::BlurredSpritesManager()->GetBlurredSprite(photo, BlurConfigIds::Photo));
class BlurredSpritesManager : public Referable {
public:
    BlurredSpritesManager();

    SpriteRef GetBlurredSprite(const SpriteRef& source, std::string_view blurConfigId = BlurConfigIds::Default);
    SpriteRef GetBlurredSprite(const SpriteRef& source, int sizeDivisor, int samples);

private:
    struct Copy {
        std::weak_ptr<const Sprite> Source;
        std::weak_ptr<const Sprite> Blurred;
    };
    std::map<std::tuple<const Sprite*, int, int>, Copy> _copies;
};
