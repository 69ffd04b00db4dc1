#include "game/UIElements/Animations/ShineEffect.h"

#include "engine/Core/Clock.h"

REGISTER_COMPONENT(ShineEffect)

void ShineEffect::StartShine(double delay) {
    StopShine();
    if (GetObject().IsActiveInScene()) {
        _routine = Run(Shine(delay));
    } else {
        _wishedDelay = delay;
    }
}

void ShineEffect::OnEnable() {
    if (_wishedDelay) StartShine(*_wishedDelay);
}

void ShineEffect::StopShine() {
    if (_routine) StopRoutine(_routine);
    _routine = nullptr;
    _wishedDelay.reset();
}

Routine ShineEffect::Shine(double delay) {
    co_await Wait::Seconds(delay);
    if (_shineSpeed <= 0) co_return;
    for (int left = _loop ? 1 : _shineRepeats; left > 0; left -= _loop ? 0 : 1) {
        for (double last = Clock::SinceStart(); _shinePositon < _shineMaxValue - 0.1f;) {
            const double now = Clock::SinceStart();
            const auto seconds = static_cast<float>(now - std::exchange(last, now));
            _shinePositon = Mix(_shinePositon, _shineMaxValue, Clamp01(seconds * _shineSpeed));
            ShowPosition();
            co_await Wait::EndOfFrame();
        }
        co_await Wait::Seconds(_shineWaitTime);
        _shinePositon = 0;
    }
}

void ShineEffect::ShowPosition() {
    if (!_image) _image = Get<Image>();
    _image->GetMaterial() = {.Kind = Effect::Shine, .Values = {_shinePositon}};
}
