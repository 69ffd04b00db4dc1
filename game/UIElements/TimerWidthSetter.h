#pragma once

#include "engine/Scene/Object.h"

/// Keeps the label beside it as wide as its longest countdown, so that nothing moves while the numbers change.
class TimerWidthSetter : public Component {
    COMPONENT(TimerWidthSetter, Component, _maxTimerSeconds)

protected:
    void OnCreate() override;

private:
    double _maxTimerSeconds = 0;
};
