#pragma once

#include "engine/Ui/Button.h"
#include "game/Screens/PopupScreen.h"

/// Offers a film for a few gems to somebody who leaves the store.
class DontMissOutPopup : public PopupScreen {
    COMPONENT(DontMissOutPopup, PopupScreen, _watchButton, _notNowButton)

public:
    static constexpr const char* LogChannel = "DontMissOutPopup";

    /// Only if a film is ready, and at most every few minutes.
    static void TryShow();

    void CloseScreen() override;

protected:
    void OnCreate() override;

private:
    void WacthAd();

    Ref<Button> _watchButton;
    Ref<Button> _notNowButton;
    bool _isCanRequestAd = true;
};
