#pragma once

#include "game/Screens/PopupScreen.h"

/// Opens when the studio can't be reached, and offers to try again.
class LostConnectionPopup : public PopupScreen {
    COMPONENT(LostConnectionPopup, PopupScreen, _continueButton)

public:
    /// Null when the screen manager queues the popup.
    static LostConnectionPopup* Show(std::function<void()> onRetry);
    /// Closes the popup before it calls back.
    void OnRetry();

protected:
    void OnCreate() override;

private:
    Ref<Button> _continueButton;
    std::function<void()> _onRetry;
};
