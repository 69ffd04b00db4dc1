#include "game/UIElements/Animations/FadeAnimator.h"

REGISTER_COMPONENT(FadeAnimator)

void FadeAnimator::FadeIn(std::function<void()> onCompleteAction) {
    GetObject().SetActive(true);
    Begin(_fadeOutTargetValue, _fadeInTargetValue, _fadeInDuration, std::move(onCompleteAction));
}

void FadeAnimator::FadeOut(std::function<void()> onCompleteAction) {
    Begin(_fadeInTargetValue, _fadeOutTargetValue, _fadeOutDuration, std::move(onCompleteAction));
}

void FadeAnimator::Begin(float from, float to, double seconds, std::function<void()> onCompleteAction) {
    if (!_canvasGroup) _canvasGroup = &GetObject().GetOrAdd<CanvasGroup>();
    _canvasGroup->SetAlpha(from);
    // Only the last fade changes the alpha. An earlier one still ends at its own time, so that its action runs.
    const auto set = [this, fade = ++_lastFade](float alpha) {
        if (fade == _lastFade) _canvasGroup->SetAlpha(alpha);
    };
    const TweenRef tween = Tweens::Value<float>(from, to, seconds, set)->BindTo(*_canvasGroup);
    if (onCompleteAction) tween->OnComplete(std::move(onCompleteAction));
}
