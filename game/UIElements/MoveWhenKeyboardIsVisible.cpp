/*
 * Compares the keyboard's visibility with the last one seen on each update; only a change moves
 * the object or saves its resting position.
 */
#include "game/UIElements/MoveWhenKeyboardIsVisible.h"

#include "engine/Ui/Keyboard.h"

REGISTER_COMPONENT(MoveWhenKeyboardIsVisible)

void MoveWhenKeyboardIsVisible::OnUpdate() {
    const bool isVisible = Keyboard::IsVisible();
    if (std::exchange(_currentlyVisible, isVisible) == isVisible) return;
    if (isVisible) _positionWithInactiveKeyboard = Place().Position();
    Place().SetPosition(isVisible ? _positionWithActiveKeyboard : _positionWithInactiveKeyboard);
}
