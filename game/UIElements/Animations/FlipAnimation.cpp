/*
 * Imitates a turn in depth by changing only the width of the card, and raises an event at the end.
 * Taps count only while the component is enabled.
 */
#include "game/UIElements/Animations/FlipAnimation.h"

#include "engine/Motion/Tween.h"

#include <numbers>

REGISTER_COMPONENT(FlipAnimation)

void FlipAnimation::OnEnable() {
    _button->OnClick.Add(this, &FlipAnimation::Flip);
}

void FlipAnimation::OnDisable() {
    if (_button) _button->OnClick.Remove(this, &FlipAnimation::Flip);
}

void FlipAnimation::Flip() {
    const auto set = [this](float angle) {
        _angle = angle;
        // The height serves as the full width: at 60 degrees the width is half of it, at 90 zero,
        // and at 180 the card is mirrored.
        const float height = Place().Scale().Y;
        Place().SetScale({height * std::cos(angle * std::numbers::pi_v<float> / 180), height});
    };
    Tweens::To<float>([this] { return _angle; }, set, 180, _duration)->BindTo(*this)->OnComplete([this] {
        OnFlipComplete();
    });
}
