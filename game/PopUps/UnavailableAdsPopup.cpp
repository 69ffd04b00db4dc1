/*
 * Closes the popup when the player presses the OK button.
 */
#include "game/PopUps/UnavailableAdsPopup.h"

REGISTER_COMPONENT(UnavailableAdsPopup)

void UnavailableAdsPopup::OnCreate() {
    Super::OnCreate();
    _okButton->OnClick.Add(this, &UnavailableAdsPopup::CloseScreen);
}
