/*
 * Animates the radius in the picture's material, with one tween at a time. Both directions go
 * through `Wipe`, which finishes a running transition before it starts the next.
 */
#include "game/UIElements/Animations/UITransitionCircle.h"

REGISTER_COMPONENT(UITransitionCircle)

Image& UITransitionCircle::Image() {
    return *Get<::Image>();
}

void UITransitionCircle::SetRadius(float value) {
    Image().GetMaterial() = {.Kind = Effect::Circle, .Values = {value}};
}

void UITransitionCircle::FadeOut(double time, std::function<void()> onCompleted) {
    Wipe(MinRadius, MaxRadius, time, std::move(onCompleted));
}

void UITransitionCircle::FadeIn(double time, std::function<void()> onCompleted) {
    Wipe(MaxRadius, MinRadius, time, std::move(onCompleted));
}

void UITransitionCircle::Finish() {
    // Taken out of the member first, so an action that starts another transition doesn't find this
    // one still there.
    if (const TweenRef wipe = std::exchange(_wipe, nullptr)) wipe->Kill(true);
}

void UITransitionCircle::Wipe(float from, float to, double time, std::function<void()> onCompleted) {
    Finish();
    // Without a duration the action runs before this method returns.
    if (time <= 0) {
        SetRadius(to);
        if (onCompleted) onCompleted();
        return;
    }
    SetRadius(from);
    _wipe = Tweens::Value<float>(from, to, time, [this](float radius) { SetRadius(radius); });
    _wipe->SetEase(Ease::Curve::Linear)->BindTo(*this);
    if (onCompleted) _wipe->OnComplete(std::move(onCompleted));
}
