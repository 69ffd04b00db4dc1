/*
 * Switches the silver tab between the options to buy and the state of a running pass. Refresh does
 * this from the benefits alone and runs on every update as well as at the start, so a purchase or
 * an expiry shows up without an event.
 */
#include "game/Screens/SubscriptionScreen/SilverVipTab.h"

#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Helpers/General.h"
#include "game/Helpers/SubscriptionHelper.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Vip/SilverVipRenewPopup.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/SilverVipMembershipManager.h"
#include "game/UIElements/Benefits/BenefitsWidget.h"

REGISTER_COMPONENT(SilverVipTab)

static std::string GetEndsInText(TimeSpan left) {
    // With 1 day and 5 hours left it shows the number 1 after the label; with 23 hours left it
    // shows a timer instead.
    if (left.DayPart() >= 1) return fmt::format("{} {}", Localize("days_left"), left.DayPart());
    return Localize("time_left", {{"time", General::GetLocalizedTimer(left, General::GetLongDateFormat(), 2, 2)}});
}

void SilverVipTab::OnStart() {
    _silverBenefitsWidget->ShowSilver();
    _renewButton->OnClick.Add(this, [] { Game::ScreenManager()->CreateScreen<SilverVipRenewPopup>(); });
    // The request is made for the screen around the tab, so the tab must lie below a BaseScreen.
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*FindAbove<BaseScreen>(),
                                                                  CounterInteractivity::BlockScreenChanges);
    Refresh();
}

void SilverVipTab::Refresh() {
    const bool isRunning = Game::BenefitsManager()->HasBenefits(SubscriptionBenefits::SilverVipPass);
    _choice->SetActive(!isRunning);
    _activeVipRoot->SetActive(isRunning);
    // The time left and the last purchase are read just while the pass is running.
    if (!isRunning) return;

    const SilverVipMembershipManager& silver = *Game::SilverVipMembershipManager();
    _endsInText->SetText(GetEndsInText(silver.GetTimeLeft()));
    // A last price below 1, such as 0, counts as a free pass, and a title takes the place of the
    // number of days.
    _totalActiveDaysText->SetText(silver.GetLastPurchasePrice() < 1
                                      ? Localize("title_free")
                                      : SubscriptionHelper::GetDaysText(silver.GetTotalActiveDays()));
}
