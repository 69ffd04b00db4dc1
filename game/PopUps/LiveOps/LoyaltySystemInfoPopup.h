#pragma once

#include "game/Screens/PopupScreen.h"

/// Lists all levels of trust and marks the player's own.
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
