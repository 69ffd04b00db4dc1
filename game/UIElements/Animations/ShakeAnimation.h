#pragma once

#include "engine/Motion/Tween.h"

/// A short shake, for example of a box before it opens.
class ShakeAnimation : public Component {
    COMPONENT(ShakeAnimation, Component, _strenght, _vibratio)

public:
    void ShakeRotation(double duration, double delay = 0);
    /// Shakes from side to side.
    void ShakePosition(double duration);

private:
    float _strenght = 12;  ///< in degrees, or in units for `ShakePosition`
    int _vibratio = 10;
    TweenRef _shake;
};
