#pragma once

#include "engine/Motion/Tween.h"

/// Swells and shrinks back, as often as it is told.
class WobbleEffect : public Component {
    COMPONENT(WobbleEffect, Component, _power, _duration, _delay, _loops, _ease, _autostart)

public:
    /// From the beginning, its delay included.
    void Play();

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    float ScaleAt(float seconds) const;

    float _power = 1.1f;
    float _duration = 0.3f;  ///< one way
    float _delay = 0;        ///< before each wobble
    int _loops = 1;
    Ease _ease = Ease::Curve::Linear;
    bool _autostart = false;
    TweenRef _tween;
};
