#include "game/UIElements/Animations/ShakeAnimation.h"

#include <numbers>

REGISTER_COMPONENT(ShakeAnimation)

void ShakeAnimation::ShakeRotation(double duration, double delay) {
    // Completes a running shake first, so that the new one starts from the position at rest.
    if (_shake) _shake->Kill(true);
    _shake = Tweens::Shake(GetObject(), _strenght, duration, _vibratio)->SetDelay(delay);
}

void ShakeAnimation::ShakePosition(double duration) {
    if (_shake) _shake->Kill(true);
    const Vec2 rest = Place().Position();
    const auto move = [this, rest](float part) {
        const float swing = std::sin(part * static_cast<float>(_vibratio) * std::numbers::pi_v<float>);
        Place().SetPosition({rest.X + _strenght * swing * (1 - part), rest.Y});
    };
    _shake = Tweens::Value<float>(0, 1, duration, move)->SetEase(Ease::Curve::Linear)->BindTo(*this);
}
