/*
 * After the delay, leaves the movement of the band to one repeating tween.
 */
#include "game/UIElements/Animations/LightSweep.h"

REGISTER_COMPONENT(LightSweep)

Routine LightSweep::Shine(double delay) {
    co_await Wait::Seconds(delay);
    if (_shineSpeed <= 0) co_return;
    // Two sweeps would both move the same band.
    if (_sweep) _sweep->Kill();
    // With the defaults, a way of 2 at speed 3 takes 0.67 s.
    const double seconds = std::abs(_endShinePositon - _startShinePositon) / _shineSpeed;
    _sweep = Tweens::Value<float>(_startShinePositon, _endShinePositon, seconds,
                                  [this](float position) { ShowAt(position); });
    _sweep->SetEase(Ease::Curve::InOutQuad)->SetLoops(_animationShouldLoop ? -1 : _shineRepeats)->BindTo(*this);
}
