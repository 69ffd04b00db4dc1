#pragma once

#include "game/Screens/PopupScreen.h"

class SilverVipChoice;

/// Adds days to a running silver VIP. It stays open when gems are missing.
class SilverVipRenewPopup : public PopupScreen {
    COMPONENT(SilverVipRenewPopup, PopupScreen, _choice)

protected:
    void OnStart() override;

private:
    Ref<SilverVipChoice> _choice;
};
