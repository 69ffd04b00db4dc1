#pragma once

#include "game/Screens/PopupScreen.h"

class SilverVipChoice;

/// Adds days to a silver VIP that still runs. It stays while gems are missing.
class SilverVipRenewPopup : public PopupScreen {
    COMPONENT(SilverVipRenewPopup, PopupScreen, _choice)

protected:
    void OnStart() override;

private:
    Ref<SilverVipChoice> _choice;
};
