/*
 * Names the discount in the title, set through Init, and leads from the info button to the
 * subscription screen.
 */
#include "game/PopUps/Vip/NoVipDiscountPopup.h"

#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"

REGISTER_COMPONENT(NoVipDiscountPopup)

void NoVipDiscountPopup::OnCreate() {
    Super::OnCreate();
    _moreInfoButton->OnClick.Add(this, &NoVipDiscountPopup::ShowVipStatusInfo);
}

void NoVipDiscountPopup::Init(int discount) {
    _headerText->SetText(Localize("vip_discount_none_title", {{"coefficient", discount}}));
}

void NoVipDiscountPopup::ShowVipStatusInfo() {
    // Closes without the usual CloseScreen, before the subscription screen is opened.
    CloseImmediately();
    SubscriptionScreen::Open();
}
