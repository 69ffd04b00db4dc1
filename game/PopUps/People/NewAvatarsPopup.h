#pragma once

#include "game/Screens/PopupScreen.h"

/// Asks players without an avatar to choose one. Closing it selects the default avatar.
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
