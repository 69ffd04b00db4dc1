#include "game/UIElements/Animations/ShakeAnimation.h"

REGISTER_COMPONENT(ShakeAnimation)

void ShakeAnimation::ShakeRotation(double duration, double delay) {
    // From where it stands at rest, not from the middle of the last swing.
    if (_shake) _shake->Kill(true);
    _shake = Tweens::Shake(GetObject(), _strenght, duration, _vibratio)->SetDelay(delay);
}
