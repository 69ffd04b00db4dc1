#pragma once

#include "engine/Scene/Component.h"

/// Pulses when somebody asks for it: a counter that has just been filled, a prize.
class ScaleAnimation : public Component {
    COMPONENT(ScaleAnimation, Component, _targetScale, _initialScale, _duration, _loops)

public:
    void Animate();

protected:
    void OnEnable() override;

private:
    float _targetScale = 1.15f;
    float _initialScale = 1;
    double _duration = 0.2;
    int _loops = 1;
};
