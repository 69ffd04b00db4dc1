#pragma once

#include "engine/Scene/Object.h"

/// Moves an object while the phone's keyboard is visible.
class MoveWhenKeyboardIsVisible : public Component {
    COMPONENT(MoveWhenKeyboardIsVisible, Component, _positionWithActiveKeyboard)

protected:
    void OnUpdate() override;

private:
    Vec2 _positionWithActiveKeyboard;
    Vec2 _positionWithInactiveKeyboard;
    bool _currentlyVisible = false;
};
