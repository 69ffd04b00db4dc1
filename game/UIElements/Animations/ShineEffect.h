#pragma once

#include "game/UIElements/Animations/ShineBase.h"

/// A band of light that crosses a picture and slows down on the way.
///
///     <Image sprite="Art/gems-6" ShineEffect.loop="true"/>
class ShineEffect : public ShineBase {
    COMPONENT(ShineEffect, ShineBase, _shineSpeed, _shineRepeats, _shineWaitTime, _shineMaxValue, _shineStartDelay,
              _loop)

protected:
    void OnStart() override { StartShine(_shineStartDelay); }

private:
    Routine Shine(double delay) override;

    float _shineSpeed = 3;
    int _shineRepeats = 1;
    double _shineWaitTime = 3;
    float _shineMaxValue = 1.1f;
    double _shineStartDelay = 0;
    bool _loop = false;

    float _shinePositon = 0;
};
