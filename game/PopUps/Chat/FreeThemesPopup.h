#pragma once

#include "game/Screens/PopupScreen.h"

class Button;

/// Says that all chat themes are free with VIP, and leads to the subscription.
class FreeThemesPopup : public PopupScreen {
    COMPONENT(FreeThemesPopup, PopupScreen, _moreInfoButton)

protected:
    void OnCreate() override;

private:
    void ShowVipStatusInfo();

    Ref<Button> _moreInfoButton;
};
