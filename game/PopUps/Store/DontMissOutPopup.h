#pragma once

#include "engine/Ui/Button.h"
#include "game/Screens/PopupScreen.h"

/// Offers a few gems for a rewarded video when the player leaves the store.
class DontMissOutPopup : public PopupScreen {
    COMPONENT(DontMissOutPopup, PopupScreen, _watchButton, _notNowButton)

public:
    static constexpr const char* LogChannel = "DontMissOutPopup";

    /// Opens the popup if an advert is ready and the last popup was long enough ago.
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
