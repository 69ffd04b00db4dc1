/*
 * Draws the tile from the state of the prolonged offer. RefreshInfo first decides whether the tile
 * is destroyed, switches to another pack or stays, and then sets the rewards, buttons and timers.
 * It runs as part of the base refresh, on the offer's own events and on a new scoring period, and
 * the timers get it as a callback. Nothing is collected here: the claim button opens the popup.
 */
#include "game/Tabs/StoreTab/StorePurchaseItemProlongedOffer.h"

#include "game/Analytics/SolvencyCohortManager.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/Managers/ProlongedOffer/ProlongedOfferManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/PopUps/Offers/ProlongedOfferPopup.h"
#include "game/PopUps/Offers/RewardDays.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(StorePurchaseItemProlongedOffer)

void StorePurchaseItemProlongedOffer::OnCreate() {
    Super::OnCreate();
    for (const Ref<Button>& button : {_learnMoreButton, _claimButton})
        button->OnClick.Add(this, [] { Game::ScreenManager()->CreateScreen<ProlongedOfferPopup>(); });
    // Added in OnCreate, so unlike the base class's events these stay subscribed while the tile is
    // disabled.
    for (Event<>* changed : Game::ProlongedOfferManager()->UpdateEvents())
        changed->Add(this, &StorePurchaseItemProlongedOffer::RefreshInfo);
    Game::SolvencyCohortManager()->OnScoringPeriodChanged.Add(this, &StorePurchaseItemProlongedOffer::RefreshInfo);
}

std::string StorePurchaseItemProlongedOffer::GetPayload() const {
    return Game::ProlongedOfferManager()->GetPayload(GetSku());
}

/// Before the purchase all rewards, then those that can be collected now.
void StorePurchaseItemProlongedOffer::ShowRewards() {
    const ProlongedOfferManager& offer = *Game::ProlongedOfferManager();
    if (!offer.IsOfferBought()) return ProlongedOfferPopup::ShowDays(*_days);
    std::vector<RewardDays::Day> due;
    // A day is due when its date has come and it isn't claimed. With day 1 claimed, day 2 dated
    // today and day 3 tomorrow, only day 2 is listed.
    for (const ProlongedRewardData& day : offer.GetRewards())
        if (!day.isClaimed && day.availableToClaimDate <= Game::TimeManager()->Now())
            due.push_back(RewardDays::OfBought(day.reward, day.availableToClaimDate, false));
    _days->GetObject().SetActive(!due.empty());
    _days->Show(std::move(due));
}

void StorePurchaseItemProlongedOffer::RefreshInfo() {
    const ProlongedOfferManager& offer = *Game::ProlongedOfferManager();
    // The last reward was collected while the offer is off, and nothing would come with another purchase.
    if (!offer.IsActive()) return GetObject().Destroy();
    // Another pack is offered from now on: its price belongs to its days.
    if (!offer.IsResponsible(GetSku())) {
        const StoreData record = Store::FindStoreDataByProductId(offer.ActualOfferSku());
        // Setup stores the new record and refreshes, which enters RefreshInfo again with the new
        // SKU. The rest of this call would only repeat that work.
        if (!record.Sku.empty()) return Setup(record, SourceInfo());
        // A bought pack keeps its tile for its rewards, also when the store doesn't sell it any more.
        if (!offer.IsOfferBought()) return GetObject().Destroy();
    }
    Super::RefreshInfo();
    const bool isBought = offer.IsOfferBought();
    const bool isDue = offer.IsAnyRewardAvailableToClaim();
    ShowRewards();
    _buyButton->SetActive(!isBought);
    _claimButton->GetObject().SetActive(isDue);
    _learnMoreButton->GetObject().SetActive(!isDue);

    const auto refresh = [this] { RefreshInfo(); };
    // Asks the manager anew at each call, so a timer can use it repeatedly. It relies on the last
    // reward in the list having the latest date. An empty list gives zero, which hides the timer.
    const auto leftUntilLast = [&offer] {
        const std::vector<ProlongedRewardData> days = offer.GetRewards();
        return days.empty() ? TimeSpan() : days.back().availableToClaimDate - Game::TimeManager()->Now();
    };
    const bool isMoreToCome = isBought && leftUntilLast() > TimeSpan();
    _timerRoot->SetActive(isMoreToCome);
    if (isMoreToCome) _localizedTimer->Launch(leftUntilLast, refresh);
    // After the purchase this timer and the claim button take turns: one is shown while a reward
    // is due, the other while the player waits.
    _getRewardRoot->SetActive(isBought && !isDue);
    if (isBought && !isDue) _getRewardLocalizedTimer->Launch([&offer] { return offer.GetTimer(); }, refresh);
}
