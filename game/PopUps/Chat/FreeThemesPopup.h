#pragma once

#include "game/Screens/PopupScreen.h"

class Button;

/// Tells that a VIP has all looks of the chat, and leads there.
class FreeThemesPopup : public PopupScreen {
    COMPONENT(FreeThemesPopup, PopupScreen, _moreInfoButton)

protected:
    void OnCreate() override;

private:
    void ShowVipStatusInfo();

    Ref<Button> _moreInfoButton;
};
