/*
 * Declares a popup with a single button, whose action is bound in OnCreate.
 */
#pragma once

#include "game/Screens/PopupScreen.h"

/// Introduces "Three alike" once.
class SlotMachineInfoPopup : public PopupScreen {
    COMPONENT(SlotMachineInfoPopup, PopupScreen, _spinButton)

protected:
    void OnCreate() override;

private:
    Ref<Button> _spinButton;
};
