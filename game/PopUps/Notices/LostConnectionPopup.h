#pragma once

#include "game/Screens/PopupScreen.h"

/// The studio can't be reached, and the player may try again.
class LostConnectionPopup : public PopupScreen {
    COMPONENT(LostConnectionPopup, PopupScreen, _continueButton)

public:
    /// Null when the screen on top keeps it back.
    static LostConnectionPopup* Show(std::function<void()> onRetry);
    /// Closes it first.
    void OnRetry();

protected:
    void OnCreate() override;

private:
    Ref<Button> _continueButton;
    std::function<void()> _onRetry;
};
