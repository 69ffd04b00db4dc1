/*
 * Derives the info text and the timer's visibility from whether the silver pass is active. This
 * happens once at the start and again after each change of the benefits, so an expiry while the
 * popup is open switches both. The renew button closes the popup and leads to the silver tab.
 */
#include "game/PopUps/Vip/SilverVipEndPopup.h"

#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/SilverVipMembershipManager.h"
#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"
#include "game/UIElements/Benefits/BenefitsWidget.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(SilverVipEndPopup)

void SilverVipEndPopup::OnStart() {
    _silverBenefitsWidget->ShowSilver();
    _renewButton->OnClick.Add(this, &SilverVipEndPopup::OnRenewClicked);
    _timer->Launch([] { return Game::SilverVipMembershipManager()->GetTimeLeft(); });
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, &SilverVipEndPopup::UpdatePopupState);
    UpdatePopupState();
    Super::OnStart();
}

void SilverVipEndPopup::UpdatePopupState() {
    const bool isRunning = Game::BenefitsManager()->HasBenefits(SubscriptionBenefits::SilverVipPass);
    _infoText->SetText(Localize(isRunning ? "silver_vip_running_out" : "silver_vip_ran_out"));
    _timer->GetObject().SetActive(isRunning);
}

void SilverVipEndPopup::OnRenewClicked() {
    CloseImmediately();
    // A subscription screen that is already on top is reused, otherwise one is opened. Each step
    // may give null, and then no tab is selected.
    BaseScreen* top = Game::ScreenManager()->GetTopScreen();
    auto* screen = top ? top->Get<SubscriptionScreen>() : nullptr;
    if (!screen) screen = SubscriptionScreen::Open();
    if (screen) screen->OpenSilverTab();
}
