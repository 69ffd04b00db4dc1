/*
 * Passes either the source sprite or its blurred copy to the image. The setters ignore an
 * unchanged value, so a copy is requested only when something differs or at the start.
 */
#include "game/UIElements/BlurImage.h"

#include "game/Game.h"
#include "game/Managers/Chat/BlurredSpritesManager.h"

REGISTER_COMPONENT(BlurImage)

static BlurredSpritesManager& Blurred() {
    // A template that is shown alone has no `Game`.
    static BlurredSpritesManager own;
    // Looked up at each call, so the shared manager is used as soon as there is one.
    BlurredSpritesManager* shared = Game::BlurredSpritesManager();
    return shared ? *shared : own;
}

void BlurImage::SetSourceSprite(SpriteRef sprite) {
    if (sprite == _sourceSprite) return;
    _sourceSprite = std::move(sprite);
    Show();
}

void BlurImage::SetBlurred(bool isBlurred) {
    if (isBlurred == _isBlurred) return;
    _isBlurred = isBlurred;
    Show();
}

void BlurImage::Show() {
    // A setter can run before `OnStart`, so the image is found on first use.
    if (!_image) _image = Get<Image>();
    if (!_isBlurred) return _image->SetSprite(_sourceSprite);
    _image->SetSprite(_isBlurByConfig ? Blurred().GetBlurredSprite(_sourceSprite, _blurConfigId)
                                      : Blurred().GetBlurredSprite(_sourceSprite, _sizeDivisor, _samples));
}
