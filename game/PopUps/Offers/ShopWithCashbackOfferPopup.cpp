/*
 * Pays out cashback that has become due and shows the plan for the rest. `Refresh` reads
 * everything from the manager: the gems to collect now, the row of days, the next part with its
 * countdown, and what remains in total. It runs when the popup is enabled, when the countdown ends
 * and after a payout that leaves more to come.
 */
#include "game/PopUps/Offers/ShopWithCashbackOfferPopup.h"

#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Managers/CashbackOffer/CashbackOfferManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/TimeManager.h"
#include "game/PopUps/Offers/RewardDays.h"
#include "game/UIElements/LocalizedTimer.h"

#include <fmt/format.h>

REGISTER_COMPONENT(ShopWithCashbackOfferPopup)

/// For example "till Sunday".
static std::string WriteTill(Date day) {
    static constexpr const char* days[] = {"event_till_sunday",    "event_till_monday",   "event_till_tuesday",
                                           "event_till_wednesday", "event_till_thursday", "event_till_friday",
                                           "event_till_saturday"};
    // A weekday is clear only within seven days. On Wednesday the 4th the limit is midnight of the
    // 11th, so Tuesday the 10th is written as a weekday, but the next Wednesday as "11." and its
    // month.
    const bool isWithinAWeek = day < Game::TimeManager()->Now().Midnight() + TimeSpan::Days(7);
    return isWithinAWeek ? Localize(days[day.DayOfWeek()])
                         : Localize("event_till", {{"time", fmt::format("{:02}.{:02}.", day.Day(), day.Month())}});
}

void ShopWithCashbackOfferPopup::OnCreate() {
    Super::OnCreate();
    _getButton->OnClick.Add(this, &ShopWithCashbackOfferPopup::Collect);
}

void ShopWithCashbackOfferPopup::OnEnable() {
    Super::OnEnable();
    Refresh();
}

void ShopWithCashbackOfferPopup::Refresh() {
    const CashbackOfferManager& offer = *Game::CashbackOfferManager();
    const int gems = offer.GetCollectableReward();
    // With nothing to collect the label shows the general title, and the button is hidden below.
    _receivedRewardAmountText->SetText(gems > 0 ? Localize("cashback_offer_back", {{"gems", Amounts::WriteGems(gems)}})
                                                : Localize("cashback_offer_title"));
    _getButton->GetObject().SetActive(gems > 0);
    _getButton->SetPrice(Amounts::Write(gems));
    // The way to the store depends on the event and its items, not on the gems, so cashback can be
    // collected without it.
    _storeButton->GetObject().SetActive(offer.IsEventActualNow() && !offer.GetStoreItems().empty());

    std::vector<RewardDays::Day> days;
    for (const DailyCashbackData& day : offer.GetDays())
        days.push_back(RewardDays::OfBought(day.reward, day.availabilityDate, day.isClaimed));
    _days->Show(std::move(days));

    const auto next = offer.GetNextReward();
    _rewardPlanRoot->SetActive(next.has_value());
    // No further part means no date to count down to, so an earlier countdown is stopped and the
    // texts below are left alone.
    if (!next) return _nextRewardLocalizedTimer->Stop();
    _nextRewardText->SetText(Localize("cashback_offer_next", {{"num", Amounts::Write(next->reward.amount)}}));
    // The date is copied into the lambda, because `next` is gone when this method returns. At
    // zero, `Refresh` reads the offer anew, so that a part that has become due can be collected.
    _nextRewardLocalizedTimer->Launch([date = next->availabilityDate] { return date - Game::TimeManager()->Now(); },
                                      [this] { Refresh(); });
    const auto left = offer.GetRemainingReward();
    // If the remaining gems end with the next part, both dates are equal and this line would only
    // repeat the one above. It shows only if something follows later.
    _rewardsLeftText->GetObject().SetActive(left->availabilityDate > next->availabilityDate);
    _rewardsLeftText->SetText(Localize("cashback_offer_left", {{"num", Amounts::Write(left->reward.amount)},
                                                               {"till", WriteTill(left->availabilityDate)}}));
}

void ShopWithCashbackOfferPopup::Collect() {
    CashbackOfferManager& offer = *Game::CashbackOfferManager();
    offer.CollectReward("store_cashback");
    // The popup stays open as long as another part is to come, and closes after the last one.
    offer.GetNextReward() ? Refresh() : CloseScreen();
}
