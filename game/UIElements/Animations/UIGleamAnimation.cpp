/*
 * A repeating timer starts a tween that shifts only the X of the picture's part and keeps its
 * other three values.
 */
#include "game/UIElements/Animations/UIGleamAnimation.h"

#include "engine/Motion/Tween.h"

REGISTER_COMPONENT(UIGleamAnimation)

void UIGleamAnimation::OnCreate() {
    SetUvX(_fromUvX);
    CallEvery(_delay, _repeatPeriod, [this] { StartGleamAnimation(); });
}

void UIGleamAnimation::StartGleamAnimation() {
    // A call that comes while the object is hidden is dropped, not made up for later.
    if (!GetObject().IsActiveInScene()) return;
    Tweens::Value<float>(_fromUvX, _toUvX, _animationTime, [this](float x) { SetUvX(x); })
        ->SetEase(Ease::Curve::Linear)
        ->BindTo(*this);
}

void UIGleamAnimation::SetUvX(float x) {
    Image& image = *Get<Image>();
    const Vec4 part = image.Part();
    image.SetPart({x, part.Y, part.Z, part.W});
}
