#pragma once

#include "game/Screens/PopupScreen.h"

/// Introduces the advert carousel once, with a button that opens it.
class AdCarouselIntroductoryPopup : public PopupScreen {
    COMPONENT(AdCarouselIntroductoryPopup, PopupScreen, _getRewardsButton)

protected:
    void OnCreate() override;

private:
    Ref<Button> _getRewardsButton;
};
