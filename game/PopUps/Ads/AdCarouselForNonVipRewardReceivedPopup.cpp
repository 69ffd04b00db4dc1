/*
 * Shows a text that `Setup` provides, above a button that closes the popup.
 */
#include "game/PopUps/Ads/AdCarouselForNonVipRewardReceivedPopup.h"

REGISTER_COMPONENT(AdCarouselForNonVipRewardReceivedPopup)

void AdCarouselForNonVipRewardReceivedPopup::OnCreate() {
    Super::OnCreate();
    _awesomeButton->OnClick.Add(this, &AdCarouselForNonVipRewardReceivedPopup::CloseScreen);
}
