#pragma once

#include "engine/Scene/Component.h"

/// Moves the game's clock by so many seconds, or, without any, back to the truth. The studio and the notifications
/// keep to theirs.
class TimeCheatButton : public Component {
    COMPONENT(TimeCheatButton, Component, _seconds, _fromNextSession)

protected:
    void OnCreate() override;

private:
    void Move() const;

    double _seconds = 0;
    bool _fromNextSession = false;  ///< it only holds from the next start on
};
