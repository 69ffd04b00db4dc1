#pragma once

#include "game/Screens/PopupScreen.h"

/// Asks whether to claim the collected rewards and leave "Lucky hand", or to play on.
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
