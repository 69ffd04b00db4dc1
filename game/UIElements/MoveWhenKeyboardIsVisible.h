#pragma once

#include "engine/Scene/Object.h"

/// Makes way for the phone's keyboard, and comes back.
class MoveWhenKeyboardIsVisible : public Component {
    COMPONENT(MoveWhenKeyboardIsVisible, Component, _positionWithActiveKeyboard)

protected:
    void OnUpdate() override;

private:
    Vec2 _positionWithActiveKeyboard;
    Vec2 _positionWithInactiveKeyboard;
    bool _currentlyVisible = false;
};
