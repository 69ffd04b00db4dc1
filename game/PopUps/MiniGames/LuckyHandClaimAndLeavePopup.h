#pragma once

#include "game/Screens/PopupScreen.h"

/// Take what lies on the table and go, or play on?
class LuckyHandClaimAndLeavePopup : public PopupScreen {
    COMPONENT(LuckyHandClaimAndLeavePopup, PopupScreen, _continueButton, _leaveButton)

public:
    Event<> OnLeave;

protected:
    void OnCreate() override;

private:
    Ref<Button> _continueButton;
    Ref<Button> _leaveButton;
};
