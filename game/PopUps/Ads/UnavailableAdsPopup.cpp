/*
 * Closes the popup when its button is clicked.
 */
#include "game/PopUps/Ads/UnavailableAdsPopup.h"

REGISTER_COMPONENT(UnavailableAdsPopup)

void UnavailableAdsPopup::OnCreate() {
    Super::OnCreate();
    _okButton->OnClick.Add(this, &UnavailableAdsPopup::CloseScreen);
}
