#pragma once

#include "game/Screens/PopupScreen.h"

/// Explains the bonus of a full week. Once it was opened, the Sunday's gift no longer swings.
class DailyCalendarStreakInfoPopup : public PopupScreen {
    COMPONENT(DailyCalendarStreakInfoPopup, PopupScreen, _okButton)

protected:
    void OnCreate() override;

private:
    Ref<Button> _okButton;
};
