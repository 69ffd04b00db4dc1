#pragma once

#include "game/Screens/PopupScreen.h"

/// Lists the possible rewards of the loot box at the end of the advert carousel.
class AdCarouselTutorialForVipFinalRewardPopup : public PopupScreen {
    COMPONENT(AdCarouselTutorialForVipFinalRewardPopup, PopupScreen, _currencyItemsRoot, _okButton)

protected:
    void OnCreate() override;

private:
    Ref<Object> _currencyItemsRoot;
    Ref<Button> _okButton;
};
