#pragma once

#include "engine/Scene/Component.h"

/// Moves the game's clock by a number of seconds; 0 resets it. The studio and the notifications keep their own clocks.
class TimeCheatButton : public Component {
    COMPONENT(TimeCheatButton, Component, _seconds, _fromNextSession)

protected:
    void OnCreate() override;

private:
    void Move() const;

    double _seconds = 0;
    bool _fromNextSession = false;  ///< takes effect at the next start
};
