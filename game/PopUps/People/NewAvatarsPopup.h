#pragma once

#include "game/Screens/PopupScreen.h"

/// Greets a player who has no picture.
class NewAvatarsPopup : public PopupScreen {
    COMPONENT(NewAvatarsPopup, PopupScreen, _closeButton, _goToAvatarsScreenButton)

protected:
    void OnStart() override;

private:
    void TakeDefault();
    void GoToAvatars();

    Ref<Button> _closeButton;
    Ref<Button> _goToAvatarsScreenButton;
};
