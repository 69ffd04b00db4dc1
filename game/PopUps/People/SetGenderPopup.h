#pragma once

#include "game/Screens/PopupScreen.h"

/// Asks players without a preferred gender to choose one. "OK" selects everyone.
class SetGenderPopup : public PopupScreen {
    COMPONENT(SetGenderPopup, PopupScreen, _okButton, _goToMenuButton)

protected:
    void OnStart() override;

private:
    void MeetEveryone();
    void GoToMenu();

    Ref<Button> _okButton;
    Ref<Button> _goToMenuButton;
};
