#pragma once

#include "engine/Ui/Button.h"
#include "game/Screens/PopupScreen.h"

/// Says that no rewarded video is available now.
class UnavailableAdsPopup : public PopupScreen {
    COMPONENT(UnavailableAdsPopup, PopupScreen, _okButton)

protected:
    void OnCreate() override;

private:
    Ref<Button> _okButton;
};
