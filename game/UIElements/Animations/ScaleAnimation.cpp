/*
 * Pulses the scale with one tween to the target and, once that completes, a second one back; with
 * the defaults, 0.2 s each.
 */
#include "game/UIElements/Animations/ScaleAnimation.h"

#include "engine/Motion/Tween.h"

REGISTER_COMPONENT(ScaleAnimation)

void ScaleAnimation::OnEnable() {
    Place().SetScale(_initialScale);
}

void ScaleAnimation::Animate() {
    Tweens::Scale(GetObject(), _targetScale, _duration)
        ->SetEase(Ease::Curve::InOutBack)
        ->SetLoops(_loops)
        ->OnComplete([this] { Tweens::Scale(GetObject(), _initialScale, _duration); });
}
