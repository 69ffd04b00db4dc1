/*
 * Swaps the sprite of an image and controls its fade and its spinner. Pictures and placeholders
 * both go through `ShowPlaceholder`, which resets the image before a new fade can start.
 */
#include "game/UIElements/CharacterIcons/LoadablePicture.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Fade.h"

REGISTER_COMPONENT(LoadablePicture)

static constexpr float FadeInFrom = 0.1f;

void LoadablePicture::OnCreate() {
    if (_icon && !_icon->GetSprite()) ShowPlaceholder(nullptr);
}

void LoadablePicture::ShowPicture(SpriteRef picture) {
    ShowPlaceholder(std::move(picture));
    if (!_changeAlphaAfterLoad) return;
    _icon->SetAlpha(FadeInFrom);
    Fade(*_icon, _alphaAfterLoading, _duration);
}

void LoadablePicture::ShowPlaceholder(SpriteRef placeholder) {
    if (!_icon) return;
    if (_changeAlphaAfterLoad) {
        // A fade that is still running would raise the alpha again. With fading turned on, a
        // placeholder stays invisible, and only `ShowPicture` makes the image appear.
        Tweens::KillOf(*_icon);
        _icon->SetAlpha(0);
    }
    // An image without a sprite is drawn as a white rectangle.
    _icon->SetEnabled(placeholder != nullptr);
    _icon->SetSprite(std::move(placeholder));
}

void LoadablePicture::SetSpinning(bool isSpinning) {
    // The spinner is created when it is first needed; hiding never creates one.
    if (isSpinning && !_spinner && !_spinnerPrefab.empty())
        _spinner = &Template::Create<Spinner>(_spinnerPrefab, &GetObject());
    if (!_spinner) return;
    isSpinning ? _spinner->Show() : _spinner->Hide();
}
