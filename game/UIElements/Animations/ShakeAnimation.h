#pragma once

#include "engine/Motion/Tween.h"

/// Shakes like something that is about to open.
class ShakeAnimation : public Component {
    COMPONENT(ShakeAnimation, Component, _strenght, _vibratio)

public:
    void ShakeRotation(double duration, double delay = 0);
    /// From side to side.
    void ShakePosition(double duration);

private:
    float _strenght = 12;  ///< degrees, or the way to one side
    int _vibratio = 10;
    TweenRef _shake;
};
