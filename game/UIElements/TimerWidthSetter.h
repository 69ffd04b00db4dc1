#pragma once

#include "engine/Scene/Object.h"

/// Gives a label the width of its longest countdown, so that its neighbours don't move while the numbers change.
class TimerWidthSetter : public Component {
    COMPONENT(TimerWidthSetter, Component, _maxTimerSeconds)

protected:
    void OnCreate() override;

private:
    double _maxTimerSeconds = 0;
};
