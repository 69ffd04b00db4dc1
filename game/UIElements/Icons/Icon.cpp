/*
 * Passes a tap on the button to OnClick, which derived icons override.
 */
#include "game/UIElements/Icons/Icon.h"

#include "engine/Ui/Button.h"

REGISTER_COMPONENT(Icon)

void Icon::OnCreate() {
    _button->OnClick.Add(this, &Icon::OnClick);
}
