/*
 * Runs one tween over the seconds of a whole wobble, and `ScaleAt` turns each moment into a scale.
 */
#include "game/UIElements/Animations/WobbleEffect.h"

REGISTER_COMPONENT(WobbleEffect)

void WobbleEffect::OnEnable() {
    if (_autostart) Play();
}

void WobbleEffect::OnDisable() {
    if (_tween) _tween->Kill();
}

void WobbleEffect::Play() {
    Place().SetScale(1);
    if (_tween && !_tween->IsOver()) return _tween->Restart();
    // The ease applies to the whole wobble, whose two halves have their own curves.
    const float whole = _delay + 2 * _duration;
    _tween = Tweens::Value<float>(0, whole, whole, [this](float seconds) { Place().SetScale(ScaleAt(seconds)); });
    _tween->SetEase(_ease)->SetLoops(_loops)->BindTo(*this);
}

float WobbleEffect::ScaleAt(float seconds) const {
    // With a delay of 1 and halves of 0.3, second 1.15 gives 0.5, the middle of the growth. The
    // delay itself clamps to 0, and a zero duration goes straight to the end, scale 1.
    const float part = _duration > 0 ? std::clamp((seconds - _delay) / _duration, 0.f, 2.f) : 2;
    return part < 1 ? Mix(1.f, _power, Ease()(part)) : Mix(_power, 1.f, Ease()(part - 1));
}
