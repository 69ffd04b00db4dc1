#include "game/UIElements/Animations/LightSweep.h"

REGISTER_COMPONENT(LightSweep)

void LightSweep::StartShine(double delay) {
    StopShine();
    if (GetObject().IsActiveInScene()) {
        _routine = Run(Begin(delay));
    } else {
        _wishedDelay = delay;
    }
}

void LightSweep::OnEnable() {
    if (_wishedDelay) StartShine(*_wishedDelay);
}

void LightSweep::StopShine() {
    if (_routine) StopRoutine(_routine);
    _routine = nullptr;
    _wishedDelay.reset();
}

Routine LightSweep::Begin(double delay) {
    co_await Wait::Seconds(delay);
    if (_shineSpeed <= 0) co_return;
    if (!_image) _image = Get<Image>();
    if (_sweep) _sweep->Kill();
    const auto set = [this](float position) { _image->GetMaterial() = {.Kind = Effect::Shine, .Values = {position}}; };
    const double seconds = std::abs(_endShinePositon - _startShinePositon) / _shineSpeed;
    _sweep = Tweens::Value<float>(_startShinePositon, _endShinePositon, seconds, set);
    _sweep->SetEase(Ease::Curve::InOutQuad)->SetLoops(_animationShouldLoop ? -1 : _shineRepeats)->BindTo(*_image);
}
