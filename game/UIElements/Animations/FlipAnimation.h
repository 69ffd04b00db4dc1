#pragma once

#include "engine/Ui/Button.h"

/// Turns a card about its vertical axis when its button is tapped.
class FlipAnimation : public Component {
    COMPONENT(FlipAnimation, Component, _button, _duration)

public:
    Event<> OnFlipComplete;

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    void Flip();

    Ref<Button> _button;
    double _duration = 0.3;
    float _angle = 0;
};
