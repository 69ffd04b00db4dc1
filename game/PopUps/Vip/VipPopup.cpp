/*
 * Fills a header and a body text, and leads to the subscription screen through one button. Setup
 * takes localization keys and hands the finished texts to SetTexts. DailyVipOfferPopup calls
 * SetTexts directly, because its title needs a number filled in.
 */
#include "game/PopUps/Vip/VipPopup.h"

#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Purchases/SubscriptionsConfig.h"
#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"

REGISTER_COMPONENT(VipPopup)
REGISTER_COMPONENT(DailyVipOfferPopup)

void VipPopup::OnCreate() {
    Super::OnCreate();
    _moreInfoButton->OnClick.Add(this, &VipPopup::ShowSubscriptionScreen);
}

void VipPopup::Setup(std::string_view headerLocKey, std::string_view bodyLocKey) {
    SetTexts(Localize(headerLocKey), Localize(bodyLocKey));
}

void VipPopup::SetTexts(std::string_view header, std::string_view body) {
    _headerText->SetText(header);
    _bodyText->SetText(body);
}

void VipPopup::ShowSubscriptionScreen() {
    CloseImmediately();
    // An open subscription screen is closed first, so the button leads to a newly opened one.
    Game::ScreenManager()->CloseScreenIfExists<SubscriptionScreen>();
    SubscriptionScreen::Open();
}

void DailyVipOfferPopup::OnStart() {
    const int coefficient = Game::GameBalance()->SubscriptionsBonusConfig()->DailyBonusCoefficient;
    SetTexts(Localize("vip_daily_title", {{"coefficient", coefficient}}), Localize("vip_daily_text"));
    Super::OnStart();
}
