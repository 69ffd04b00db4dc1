/*
 * Cross-fades by raising the alpha of the upper image over the lower one. When a blend completes,
 * Rest moves the new picture to the lower image and empties the upper one, ready for the next.
 * Each new picture first finishes whatever is running.
 */
#include "game/Cutscene/Stage/TextureBlender.h"

REGISTER_COMPONENT(TextureBlender)

static bool IsRunning(const TweenRef& tween) {
    return tween && !tween->IsOver();
}

void TextureBlender::BlendImages(SpriteRef targetSprite, double duration) {
    Finish();
    // With nothing to fade from, the picture goes straight to the lower image.
    if (!_backgroundImage->GetSprite()) Rest(targetSprite);
    _foregroundImage->SetSprite(targetSprite);
    _foregroundImage->SetAlpha(0);
    // Halfway, the new picture has an alpha of 0.5, while an old one that fades out still has 1 -
    // 0.5^4 = 0.9375.
    _blend = Tweens::Value<float>(0, 1, duration, [this](float part) {
        _foregroundImage->SetAlpha(part);
        // The old picture fades out late, because the background would shine through two half-transparent pictures.
        if (_isBackgroundFadeOutNeed) _backgroundImage->SetAlpha(1 - Ease(Ease::Curve::InQuart)(part));
    });
    _blend->SetEase(Ease::Curve::Linear)->BindTo(*this)->OnComplete([this] { Rest(_foregroundImage->GetSprite()); });
    // Held until BeginWhenPrepared resumes it.
    _blend->Pause();
    BeginWhenPrepared(_blend, std::move(targetSprite)).Forget();
}

/// Begins when the picture is decoded, so that no frame stalls: not all pictures of a date stay decoded.
Task<> TextureBlender::BeginWhenPrepared(TweenRef blend, SpriteRef sprite) {
    if (sprite && sprite->Picture) co_await sprite->Picture->Prepare();
    // While the picture was being prepared, a newer call may have finished this blend.
    if (!IsRunning(blend) || HasLeft()) co_return;
    _foregroundImage->GetObject().SetActive(true);
    blend->Resume();
}

void TextureBlender::SetBackgroundColor(Color targetColor, double duration) {
    // The old tint jumps to its end, so the new one starts from that colour.
    if (IsRunning(_tint)) _tint->Kill(true);
    _tint = Tweens::Value<Color>(_backgroundImage->GetColor(), targetColor, duration,
                                 [this](Color color) { _backgroundImage->SetColor(color); });
    _tint->BindTo(*this);
}

void TextureBlender::SetBackgroundSprite(SpriteRef sprite) {
    Finish();
    Rest(std::move(sprite));
}

int TextureBlender::AnimationsInProgressCount() const {
    // From 0 to 2. A blend still waiting for its picture counts too.
    return IsRunning(_blend) + IsRunning(_tint);
}

void TextureBlender::Finish() {
    // The tint goes first: completing the blend calls Rest, which resets the colour to white, and
    // a tint finished later would colour the new picture.
    if (IsRunning(_tint)) _tint->Kill(true);
    if (IsRunning(_blend)) _blend->Kill(true);
}

void TextureBlender::Rest(SpriteRef sprite) {
    _backgroundImage->GetObject().SetActive(sprite != nullptr);
    _backgroundImage->SetSprite(std::move(sprite));
    _backgroundImage->SetColor(Color::White);
    _foregroundImage->GetObject().SetActive(false);
    _foregroundImage->SetSprite(nullptr);
}
