/*
 * Runs the subclass's routine, one at a time. A start on an inactive object only stores the delay,
 * and enabling then starts the light with it.
 */
#include "game/UIElements/Animations/ShineBase.h"

REGISTER_COMPONENT(ShineBase)

void ShineBase::StartShine(double delay) {
    StopShine();
    if (GetObject().IsActiveInScene()) {
        _routine = Run(Shine(delay));
    } else {
        _wishedDelay = delay;
    }
}

void ShineBase::StopShine() {
    if (_routine) StopRoutine(_routine);
    _routine = nullptr;
    _wishedDelay.reset();
}

void ShineBase::OnEnable() {
    // The delay is passed by value, so it survives the reset in StopShine.
    if (_wishedDelay) StartShine(*_wishedDelay);
}

void ShineBase::ShowAt(float position) {
    if (!_image) _image = Get<Image>();
    _image->GetMaterial() = {.Kind = Effect::Shine, .Values = {position}};
}
