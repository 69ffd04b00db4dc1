#pragma once

#include "game/Screens/PopupScreen.h"

/// All levels of trust, with the player's own among them.
class LoyaltySystemInfoPopup : public PopupScreen {
    COMPONENT(LoyaltySystemInfoPopup, PopupScreen, _awesomeButton, _originalRow, _levelsParrent)

protected:
    void OnCreate() override;

private:
    void UpdateView();

    Ref<Button> _awesomeButton;
    std::string _originalRow;
    Ref<Object> _levelsParrent;
};
