#pragma once

#include "game/Screens/PopupScreen.h"

/// Thanks the player for buying the calendar's pass.
class DailyCalendarPurchasedPopup : public PopupScreen {
    COMPONENT(DailyCalendarPurchasedPopup, PopupScreen, _okButton)

protected:
    void OnCreate() override;

private:
    Ref<Button> _okButton;
};
