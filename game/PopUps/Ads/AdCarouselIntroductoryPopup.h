#pragma once

#include "game/Screens/PopupScreen.h"

/// Says once that there is a carousel now, and leads to it.
class AdCarouselIntroductoryPopup : public PopupScreen {
    COMPONENT(AdCarouselIntroductoryPopup, PopupScreen, _getRewardsButton)

protected:
    void OnCreate() override;

private:
    Ref<Button> _getRewardsButton;
};
