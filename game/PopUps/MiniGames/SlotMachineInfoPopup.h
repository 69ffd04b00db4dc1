#pragma once

#include "game/Screens/PopupScreen.h"

/// Tells once that there is such a game.
class SlotMachineInfoPopup : public PopupScreen {
    COMPONENT(SlotMachineInfoPopup, PopupScreen, _spinButton)

protected:
    void OnCreate() override;

private:
    Ref<Button> _spinButton;
};
