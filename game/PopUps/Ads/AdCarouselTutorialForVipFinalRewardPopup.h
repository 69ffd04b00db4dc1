#pragma once

#include "game/Screens/PopupScreen.h"

/// What the box at the end of the carousel may hold.
class AdCarouselTutorialForVipFinalRewardPopup : public PopupScreen {
    COMPONENT(AdCarouselTutorialForVipFinalRewardPopup, PopupScreen, _currencyItemsRoot, _okButton)

protected:
    void OnCreate() override;

private:
    Ref<Object> _currencyItemsRoot;
    Ref<Button> _okButton;
};
