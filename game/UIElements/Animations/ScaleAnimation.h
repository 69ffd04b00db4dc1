#pragma once

#include "engine/Scene/Component.h"

/// A short pulse, for example of a counter whose number has grown.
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
