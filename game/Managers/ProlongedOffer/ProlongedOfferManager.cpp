/*
 * A purchase becomes a list of dated rewards in the saved data, and that list being non-empty is
 * what "bought" means throughout. OnPurchaseSuccess() appends to it, Update() watches every second
 * for a day falling due, and ClaimReward() pays out and empties the list after its last claim.
 * Until a purchase, the payer cohort picks a pack from the configuration and GetRewards() shows a
 * preview of it.
 */
#include "game/Managers/ProlongedOffer/ProlongedOfferManager.h"

#include "game/Analytics/SolvencyCohortManager.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Extensions/BankExtensions.h"
#include "game/Extensions/StringExtensions.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Managers/ProlongedOffer/ProlongedOfferConfig.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/TimeManager.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/StoreTab/StoreAndShowcaseItemNames.h"
#include "game/Utils/Tirvo.h"

static constexpr const char* ProlongedOfferKey = "prolonged_offer_config";
static const ConfigRecord<ProlongedOfferConfig> prolongedRecord(ProlongedOfferKey, "Settings/BalanceConfig",
                                                                "ProlongedOfferConfig");

struct ProlongedOfferManager::ProlongedOfferManagerData {
    std::string boughtSku;  ///< empty once all its rewards are claimed
    // In order of date. Claimed days stay in the list until the last one is claimed.
    std::vector<ProlongedRewardData> prolongedRewards;

    RECORD(ProlongedOfferManagerData, boughtSku, prolongedRewards)
    SAVE_ITEM("ProlongedOfferManagerData")
};

// Gives each reward its own day, beginning with the given one. Rewards without an amount are
// skipped and leave no gap, since the date follows from the days kept so far: amounts 100, 0 and
// 50 from 3 March give 100 on 3 March and 50 on 4 March.
static std::vector<ProlongedRewardData> ComeFrom(Date day, const std::vector<Reward>& rewards) {
    std::vector<ProlongedRewardData> days;
    for (const Reward& reward : rewards)
        if (reward.amount > 0) days.push_back({false, day + TimeSpan::Days(static_cast<double>(days.size())), reward});
    return days;
}

// The result points into prolongedOffers and is valid only as long as that list is unchanged.
const ProlongedOfferConfig::ProlongedOffer* ProlongedOfferConfig::TryGetOffer(std::string_view sku) const {
    const auto isSame = [sku](const ProlongedOffer& offer) { return EqualsIgnoreCase(offer.sku, sku); };
    const auto found = std::ranges::find_if(prolongedOffers, isSame);
    return found == prolongedOffers.end() ? nullptr : &*found;
}

ProlongedOfferManager::ProlongedOfferManager(const ProlongedOfferConfig& config, Storage& storage,
                                             const ITimeManager& time, SolvencyCohortManager& cohorts)
    : _config(config),
      _storage(storage),
      _time(time),
      _cohorts(cohorts),
      _data(storage.GetOrNew<ProlongedOfferManagerData>()) {
    // The handler doesn't ask whether the offer is enabled, so a payment that arrives late still
    // brings its rewards.
    Game::BankController()->OnPurchaseSuccessReceived.Add(this, &ProlongedOfferManager::OnPurchaseSuccess);
}

Task<> ProlongedOfferManager::Build(Game& game) {
    auto& manager =
        game.Build<ProlongedOfferManager>(*Game::GameBalance()->GetConfig<ProlongedOfferConfig>(ProlongedOfferKey),
                                          *Game::Storage(), *Game::TimeManager(), *Game::SolvencyCohortManager());
    game.CallEverySecond(SlowUpdateStep::ProlongedOffer, manager, &ProlongedOfferManager::Update);
    Game::ShowcaseManager()->AddTimer(manager);
    Game::ShowcaseManager()->AddUpdater(manager);
    co_return;
}

void ProlongedOfferManager::Update() {
    const bool isAvailable = IsAnyRewardAvailableToClaim();
    // Stores the new state and compares it with the old one, so listeners hear only of the change
    // from nothing to something. The flag starts as false, so rewards waiting from an earlier
    // session are announced at the first update.
    if (!std::exchange(_wasAvailable, isAvailable) && isAvailable) OnAnyRewardBecameAvailable();
}

bool ProlongedOfferManager::IsActive() const {
    return _config.isEnabled && !GetRewards().empty();
}

bool ProlongedOfferManager::IsOfferBought() const {
    return !_data->prolongedRewards.empty();
}

std::string ProlongedOfferManager::ActualOfferSku() const {
    return IsOfferBought() ? _data->boughtSku : _cohorts.TryGetProlongedOffers().value_or("");
}

std::vector<ProlongedRewardData> ProlongedOfferManager::GetRewards() const {
    if (IsOfferBought()) return _data->prolongedRewards;
    // The preview is built anew at each call, so its dates move along with today.
    const auto* offer = _config.TryGetOffer(ActualOfferSku());
    return offer ? ComeFrom(_time.Now().Midnight(), offer->rewards) : std::vector<ProlongedRewardData>();
}

bool ProlongedOfferManager::IsAnyRewardAvailableToClaim() const {
    // Looks at the bought rewards, not at GetRewards(): the preview's first day is today and would
    // pass for claimable.
    return std::ranges::any_of(_data->prolongedRewards, [now = _time.Now()](const ProlongedRewardData& day) {
        return !day.isClaimed && day.availableToClaimDate <= now;
    });
}

void ProlongedOfferManager::ClaimReward() {
    std::vector<Reward> claimed;
    // Marking the days and adding the rewards belong in one save. With only one of them stored, a
    // reward would be lost or could be claimed twice.
    _storage.SaveTogether([&] {
        std::vector<ProlongedRewardData>& days = _data->prolongedRewards;
        for (ProlongedRewardData& day : days) {
            if (day.isClaimed || day.availableToClaimDate > _time.Now()) continue;
            day.isClaimed = true;
            // The converted reward is the one that is added, announced and animated.
            claimed.push_back(day.reward.ConvertIfNeeded());
        }
        // Clearing the record makes IsOfferBought() false, and the cohort's pack takes its place
        // again.
        if (std::ranges::all_of(days, &ProlongedRewardData::isClaimed)) *_data = {};
        Game::CurrenciesManager()->AddRewards(claimed, "store_prolonged_offer");
        OnRewardsReceived(claimed);
    });
    for (const Reward& reward : claimed)
        Game::CountersManager()->AnimateTrail(reward);
    // Everything due has just been claimed, so the next day to fall due must count as a change in
    // Update().
    _wasAvailable = false;
    OnRewardsClaimed();
}

std::string ProlongedOfferManager::GetPayload(const std::string& sku) const {
    const auto* offer = _config.TryGetOffer(sku);
    return offer ? WriteJson(*offer) : "";
}

void ProlongedOfferManager::OnPurchaseSuccess(const PurchaseData& purchase) {
    const auto* offer = _config.TryGetOffer(purchase.ProductID);
    const auto promised = BankExtensions::TryParsePayload<ProlongedOfferConfig::ProlongedOffer>(purchase.Purchase);
    // The rewards promised with the order win over the configuration, but only if the payload
    // names the product that was paid for.
    if (promised && EqualsIgnoreCase(promised->sku, purchase.ProductID)) offer = &*promised;
    if (!offer) return;
    // The remaining days of an earlier purchase come first.
    std::vector<ProlongedRewardData>& days = _data->prolongedRewards;
    const Date today = _time.Now().Midnight();
    // If today is 3 March and the last day of the earlier purchase is 5 March, the new rewards
    // begin on 6 March. If that last day was 1 March, they begin today.
    const Date first = days.empty() ? today : std::max(today, days.back().availableToClaimDate + TimeSpan::Days(1));
    const std::vector<ProlongedRewardData> bought = ComeFrom(first, offer->rewards);
    // The pack has no reward with an amount. The saved list stays as it was, and the player is
    // compensated by way of the store.
    if (bought.empty()) {
        Tirvo::LogError("Can't get rewards by sku: <" + purchase.ProductID + ">", LogChannel);
        return Store::MakeGood(purchase.ProductID);
    }
    // Appending later dates keeps the list sorted, which GetTimer() relies on.
    std::ranges::copy(bought, std::back_inserter(days));
    _data->boughtSku = purchase.ProductID;
}

bool ProlongedOfferManager::IsResponsible(const std::string& sku) const {
    return EqualsIgnoreCase(sku, ActualOfferSku());
}

bool ProlongedOfferManager::IsProductAvailableForPurchase(const std::string& sku) const {
    return IsActive() && IsResponsible(sku);
}

TimeSpan ProlongedOfferManager::GetTimer() const {
    const std::vector<ProlongedRewardData>& days = _data->prolongedRewards;
    const auto next = std::ranges::find_if(
        days, [now = _time.Now()](const ProlongedRewardData& day) { return day.availableToClaimDate > now; });
    if (next == days.end()) return {};
    // With rewards on 3, 4 and 5 March and the time 18:00 on 3 March, this gives 30 hours while
    // the first is unclaimed, and 6 hours once it is claimed.
    return (IsAnyRewardAvailableToClaim() ? days.back() : *next).availableToClaimDate - _time.Now();
}

const char* ProlongedOfferManager::StoreAndShowcaseItemName() const {
    return StoreAndShowcaseItemNames::ProlongedOffer;
}
