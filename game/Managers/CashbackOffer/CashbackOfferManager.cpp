/*
 * Runs the cashback offer through one saved record, which holds the end of the wait, the end of
 * the current offer and the purchases being paid back. Init has to run before an offer can start;
 * then ShowGuaranteedCashbackPopupIfNeed opens the offer and SlowUpdate closes it. A purchase is
 * split into dated parts, which the getters sum up and CollectReward pays out once they are due.
 * Collecting looks only at those parts, so it works whether or not an offer is open.
 */
#include "game/Managers/CashbackOffer/CashbackOfferManager.h"

#include "game/Analytics/SolvencyCohortManager.h"
#include "game/Currencies/PayForClaim.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/Extensions/BankExtensions.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/CashbackOffer/CashbackOfferConfig.h"
#include "game/Managers/DoubleOffer/DoubleOfferManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/GameEventIds.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/SuperSale/SuperSaleManager.h"
#include "game/Managers/TimeManager.h"
#include "game/PopUps/Offers/GuaranteedCashbackOfferPopup.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/StoreTab/StoreAndShowcaseItemNames.h"

static const ConfigRecord<CashbackOfferConfig> cashbackRecord("cashback_offer_config", "Settings/BalanceConfig",
                                                              "CashbackOfferConfig");

static constexpr const char* PayloadId = "cashback";
/// Limits the configured number of days, because each day is an entry in the save.
static constexpr int MostDays = 365;

struct CashbackOfferPayload {
    std::string id;
    int days = 0;
    RECORD(CashbackOfferPayload, id, days)
};

// One purchase with its parts. It stays in the save until all the parts are claimed, and until
// then its product isn't offered again.
struct CashbackOfferManager::PaidCashbackItem {
    std::string sku;
    std::vector<DailyCashbackData> dailyCashbackDataList;
    RECORD(PaidCashbackItem, sku, dailyCashbackDataList)
};

struct CashbackOfferManager::CashbackOfferManagerData {
    // Empty until Init has got past its first checks once; from then on it has a value.
    std::optional<Date> anyPurchasePeriodEndDate;  ///< local time
    std::optional<Date> cashbackOfferTimeEndDate;  ///< local time; empty while there is no offer
    std::vector<PaidCashbackItem> paidCashbackItems;

    RECORD(CashbackOfferManagerData, anyPurchasePeriodEndDate, cashbackOfferTimeEndDate, paidCashbackItems)
    SAVE_ITEM("CashbackOfferManagerData")
};

// Counts only full days: 60 hours give 2 days, and 20 hours give 0, which keeps the product out of
// the offer.
static int DaysOf(const SkuWithCashbackPeriod& offer) {
    return static_cast<int>(std::clamp(offer.durationInHours / 24, 0.f, static_cast<float>(MostDays)));
}

CashbackOfferManager::CashbackOfferManager(const CashbackOfferConfig& config, IStorage& storage,
                                           const ITimeManager& time, SolvencyCohortManager& cohorts)
    : _config(config), _time(time), _cohorts(cohorts), _data(storage.GetOrNew<CashbackOfferManagerData>()) {
    // Subscribed here and not in Init, which may return early: a payment for an earlier order must
    // get its cashback even while the offer is disabled.
    Game::BankController()->OnPurchaseSuccessReceived.Add(this, &CashbackOfferManager::OnPurchaseSuccess);
}

Task<> CashbackOfferManager::Build(Game& game) {
    auto& manager =
        game.Build<CashbackOfferManager>(*Game::GameBalance()->GetConfig<CashbackOfferConfig>("cashback_offer_config"),
                                         *Game::Storage(), *Game::TimeManager(), *Game::SolvencyCohortManager());
    game.CallEverySecond(SlowUpdateStep::CashbackOffer, manager, &CashbackOfferManager::SlowUpdate);
    Game::ShowcaseManager()->AddTimer(manager);
    Game::ShowcaseManager()->AddUpdater(manager);
    co_return;
}

void CashbackOfferManager::Init() {
    // Returns before the flag is set, so a later call can still initialize the manager. Until then
    // IsPossible is false and no offer starts.
    if (!_config.isEnabled || Game::DoubleOfferManager()->IsEventActualNow()) return;
    if (std::exchange(_isInitialized, true))
        return Tirvo::LogError("CashbackOfferManager is already initialized!", LogChannel);
    // After the clock was set back, these dates could lie too far ahead.
    const Date latest = _time.Now() + TimeSpan::Hours(_config.anyPurchasePeriodInHours);
    // Without a saved date the full wait starts now, so a new player doesn't get the offer at
    // once. A saved date can only move closer: with a wait of 60 hours, one that lies 100 hours
    // ahead becomes 60.
    _data->anyPurchasePeriodEndDate = std::min(_data->anyPurchasePeriodEndDate.value_or(latest), latest);
    if (std::optional<Date>& end = _data->cashbackOfferTimeEndDate)
        end = std::min(*end, _time.Now() + TimeSpan::Hours(_config.cashbackOfferTimeInHours));
    // Closes an offer that ran out while the game was not running.
    SlowUpdate();
}

void CashbackOfferManager::SlowUpdate() {
    if (!_data->cashbackOfferTimeEndDate || _time.Now() < *_data->cashbackOfferTimeEndDate) return;
    // Must come before the event, so that its listeners already see the offer as ended. It also
    // empties the end date, which keeps the next update from ending the same offer again.
    WaitForNextOffer();
    OnOfferEnded();
    Game::ShowcaseManager()->RequestReviewForShowcaseNewContent();
}

void CashbackOfferManager::WaitForNextOffer() {
    _data->anyPurchasePeriodEndDate = _time.Now() + TimeSpan::Hours(_config.anyPurchasePeriodInHours);
    _data->cashbackOfferTimeEndDate.reset();
}

/// Cashback isn't offered together with the x2 offer or the super sale.
bool CashbackOfferManager::IsPossible() const {
    return _isInitialized && !Game::DoubleOfferManager()->IsEventActualNow() &&
           !Game::SuperSaleManager()->IsEventAvailable() &&
           _cohorts.IsGameEventAvailable(GameEventIds::CashbackOffer, true);
}

// The saved end date alone is not enough: while another offer blocks this one, it counts as
// inactive, but its time runs on.
bool CashbackOfferManager::IsEventActualNow() const {
    return _data->cashbackOfferTimeEndDate && _time.Now() < *_data->cashbackOfferTimeEndDate && IsPossible();
}

TimeSpan CashbackOfferManager::GetCashbackOfferTimer() const {
    return IsEventActualNow() ? *_data->cashbackOfferTimeEndDate - _time.Now() : TimeSpan();
}

std::vector<SkuWithCashbackPeriod> CashbackOfferManager::ActualOffersSku() const {
    return _cohorts.TryGetCashbackOffer().value_or(std::vector<SkuWithCashbackPeriod>());
}

std::vector<StoreData> CashbackOfferManager::GetStoreItems() const {
    std::vector<std::string> skus;
    // Leaves out products with less than a full day of cashback and those that are still being
    // paid back.
    for (const SkuWithCashbackPeriod& offer : ActualOffersSku())
        if (DaysOf(offer) > 0 && !IsResponsible(offer.sku)) skus.push_back(offer.sku);
    return FindStoreItems(skus);
}

bool CashbackOfferManager::IsOfferItemAvailable(const std::string& sku) const {
    return IsEventActualNow() && GetCashbackDaysAmountBySku(sku) > 0 && !IsResponsible(sku);
}

bool CashbackOfferManager::IsResponsible(const std::string& sku) const {
    return std::ranges::count(_data->paidCashbackItems, sku, &PaidCashbackItem::sku);
}

int CashbackOfferManager::GetCashbackDaysAmountBySku(const std::string& sku) const {
    // Kept in a variable because the list is returned by value and the iterator below points into
    // it.
    const std::vector<SkuWithCashbackPeriod> offers = ActualOffersSku();
    const auto found = std::ranges::find(offers, sku, &SkuWithCashbackPeriod::sku);
    return found == offers.end() ? 0 : DaysOf(*found);
}

std::string CashbackOfferManager::GetPayload(int days) {
    return WriteJson(CashbackOfferPayload{PayloadId, days});
}

Task<> CashbackOfferManager::ShowGuaranteedCashbackPopupIfNeed() {
    // The order of the checks matters: IsPossible is true only after Init, which has filled the
    // wait date that is dereferenced last.
    if (_data->cashbackOfferTimeEndDate || !IsPossible() || _time.Now() < *_data->anyPurchasePeriodEndDate) co_return;
    // With no time to run or nothing to sell, the saved dates stay as they are, so a later call
    // can try again.
    if (_config.cashbackOfferTimeInHours <= 0 || std::ranges::none_of(GetStoreItems(), HasPrice)) co_return;
    // Set before the popup is created: the offer runs even if no popup comes up, and a second call
    // during the popup stops at the first check.
    _data->cashbackOfferTimeEndDate = _time.Now() + TimeSpan::Hours(_config.cashbackOfferTimeInHours);
    Game::ShowcaseManager()->RequestReviewForShowcaseNewContent();
    if (auto* popup = Game::ScreenManager()->CreateScreen<GuaranteedCashbackOfferPopup>())
        co_await popup->ClosedAsync();
}

void CashbackOfferManager::OnPurchaseSuccess(const PurchaseData& purchase) {
    const std::string& sku = purchase.ProductID;
    const auto payload = BankExtensions::TryParsePayload<CashbackOfferPayload>(purchase.Purchase);
    // The number of days comes with the order, so a late payment gets what was promised at that
    // time. A payload with another id gives 0 days, and a number above the limit is cut to it.
    int days = payload && payload->id == PayloadId ? std::min(payload->days, MostDays) : 0;
    // A purchase without a payload gets cashback only if the offer is open for this product right
    // now.
    if (purchase.Purchase.DeveloperPayload.empty() && IsOfferItemAvailable(sku)) days = GetCashbackDaysAmountBySku(sku);
    // A purchase of another product restarts the wait too. An empty date is left for Init to fill,
    // and an offer that is open stays open.
    if (_data->anyPurchasePeriodEndDate)
        _data->anyPurchasePeriodEndDate = _time.Now() + TimeSpan::Hours(_config.anyPurchasePeriodInHours);
    // Also stops a negative number from the payload, so DivideByDays gets at least one day.
    if (days < 1) return;

    const auto gems = RewardExtensions::TryGetRewardAmount(purchase.Rewards, CurrencyType::Gems);
    if (!gems)
        return Tirvo::LogError(
            "Can't find any gems reward in purchase with sku <" + sku + ">! Can't create daily cashback data.",
            LogChannel);
    // From here on IsResponsible is true for the product, so it leaves the offer; the showcase is
    // told for that reason.
    _data->paidCashbackItems.push_back({sku, DivideByDays(*gems, days, _time.Now())});
    Game::ShowcaseManager()->RequestReviewForShowcaseNewContent();
}

std::vector<DailyCashbackData> CashbackOfferManager::DivideByDays(int gems, int days, Date today) {
    std::vector<DailyCashbackData> parts;
    for (int day = 0; day < days; ++day) {
        // The first day takes the remainder, so the parts add up to the full amount: 100 gems over
        // 7 days give 16 and then six times 14.
        const int amount = gems / days + (day == 0 ? gems % days : 0);
        // Parts of zero are left out: 3 gems over 7 days make a single part of 3. The first part
        // is dated to the midnight that has just passed, so it can be collected at once.
        if (amount > 0) parts.push_back({false, today.Midnight() + TimeSpan::Days(day), {CurrencyType::Gems, amount}});
    }
    return parts;
}

std::vector<DailyCashbackData> CashbackOfferManager::GetDays() const {
    // The map keeps the days in order of date. GetNextReward and GetRemainingReward rely on that
    // order.
    std::map<Date, DailyCashbackData> days;
    // A day with unclaimed gems shows only those; so they are added first.
    for (const bool isClaimed : {false, true})
        for (const PaidCashbackItem& item : _data->paidCashbackItems)
            for (const DailyCashbackData& part : item.dailyCashbackDataList) {
                if (part.isClaimed != isClaimed) continue;
                // Finds the day if it is there already, and otherwise adds it with 0 gems and the
                // claimed state of this pass.
                DailyCashbackData& day = days.try_emplace(part.availabilityDate, isClaimed, part.availabilityDate,
                                                          Reward(CurrencyType::Gems, 0))
                                             .first->second;
                // In the second pass, claimed parts don't count on a day that has unclaimed ones:
                // 16 unclaimed and 14 claimed gems show as 16 unclaimed.
                if (day.isClaimed == isClaimed) day.reward.amount += part.reward.amount;
            }
    std::vector<DailyCashbackData> sorted;
    for (const auto& [date, day] : days)
        sorted.push_back(day);
    return sorted;
}

int CashbackOfferManager::GetCollectableReward() const {
    int gems = 0;
    for (const PaidCashbackItem& item : _data->paidCashbackItems)
        for (const DailyCashbackData& part : item.dailyCashbackDataList)
            if (!part.isClaimed && part.availabilityDate <= _time.Now()) gems += part.reward.amount;
    return gems;
}

std::optional<DailyCashbackData> CashbackOfferManager::GetNextReward() const {
    // The days come in ascending order, so the first one in the future is the nearest.
    for (const DailyCashbackData& day : GetDays())
        if (day.availabilityDate > _time.Now()) return day;
    return {};
}

std::optional<DailyCashbackData> CashbackOfferManager::GetRemainingReward() const {
    std::optional<DailyCashbackData> remaining;
    for (const DailyCashbackData& day : GetDays()) {
        if (day.availabilityDate <= _time.Now()) continue;
        const int before = remaining ? remaining->reward.amount : 0;
        // Takes over the later date and then adds the sum so far: 14 gems tomorrow and 14 the day
        // after become 28 with the second date.
        remaining = day;
        remaining->reward.amount += before;
    }
    return remaining;
}

void CashbackOfferManager::CollectReward(std::string_view source) {
    const auto claim = [this] {
        for (PaidCashbackItem& item : _data->paidCashbackItems)
            for (DailyCashbackData& part : item.dailyCashbackDataList)
                part.isClaimed |= part.availabilityDate <= _time.Now();
        // Must follow the marking above. A purchase that is fully paid back is dropped, and its
        // product can then be offered with cashback again.
        std::erase_if(_data->paidCashbackItems, [](const PaidCashbackItem& item) {
            return std::ranges::all_of(item.dailyCashbackDataList, &DailyCashbackData::isClaimed);
        });
        return true;
    };
    // Summed up before the claim, which marks these parts as claimed and would leave a sum of 0.
    const int gems = GetCollectableReward();
    if (gems < 1) return;
    PayForClaim(claim, {CurrencyType::Gems, gems}, source);
    OnAllActiveCashbackCollected();
    Game::ShowcaseManager()->RequestReviewForShowcaseNewContent();
}

TimeSpan CashbackOfferManager::GetTimer() const {
    if (const auto next = GetNextReward()) return next->availabilityDate - _time.Now();
    return GetCashbackOfferTimer();
}

const char* CashbackOfferManager::StoreAndShowcaseItemName() const {
    return StoreAndShowcaseItemNames::CashbackOfferShowcasePlate;
}
