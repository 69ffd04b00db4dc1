#pragma once

#include "game/Screens/PopupScreen.h"

/// Greets a player whose save doesn't say whom they would like to meet.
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
