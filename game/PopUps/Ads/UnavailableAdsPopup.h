#pragma once

#include "engine/Ui/Button.h"
#include "game/Screens/PopupScreen.h"

/// Says that there is no film to be had just now.
class UnavailableAdsPopup : public PopupScreen {
    COMPONENT(UnavailableAdsPopup, PopupScreen, _okButton)

protected:
    void OnCreate() override;

private:
    Ref<Button> _okButton;
};
