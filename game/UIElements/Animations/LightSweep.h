#pragma once

#include "engine/Motion/Tween.h"
#include "game/UIElements/Animations/ShineBase.h"

/// A band of light that crosses a picture several times at a constant speed. After a stop, the current pass still ends.
class LightSweep : public ShineBase {
    COMPONENT(LightSweep, ShineBase, _animationShouldLoop, _startShinePositon, _endShinePositon, _shineSpeed,
              _shineRepeats, _delay)

protected:
    void OnStart() override { StartShine(_delay); }

private:
    Routine Shine(double delay) override;

    bool _animationShouldLoop = false;
    float _startShinePositon = -1;
    float _endShinePositon = 1;
    float _shineSpeed = 3;
    int _shineRepeats = 3;
    double _delay = 0;

    TweenRef _sweep;
};
