#pragma once

#include "game/Screens/PopupScreen.h"

/// Explains what a full week of presents brings. Once it has been seen, Sunday's gift calls no more.
class DailyCalendarStreakInfoPopup : public PopupScreen {
    COMPONENT(DailyCalendarStreakInfoPopup, PopupScreen, _okButton)

protected:
    void OnCreate() override;

private:
    Ref<Button> _okButton;
};
