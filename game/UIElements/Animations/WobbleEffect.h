#pragma once

#include "engine/Motion/Tween.h"

/// Makes an object grow and shrink back, a given number of times.
class WobbleEffect : public Component {
    COMPONENT(WobbleEffect, Component, _power, _duration, _delay, _loops, _ease, _autostart)

public:
    /// Starts again from the beginning, with the delay.
    void Play();

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    float ScaleAt(float seconds) const;

    float _power = 1.1f;
    float _duration = 0.3f;  ///< of each half, in seconds
    float _delay = 0;        ///< before each wobble, in seconds
    int _loops = 1;
    Ease _ease = Ease::Curve::Linear;
    bool _autostart = false;
    TweenRef _tween;
};
