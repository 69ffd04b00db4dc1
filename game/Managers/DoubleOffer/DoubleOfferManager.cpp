/*
 * Runs a recurring offer that adds a pack's rewards once more when it is bought. The saved state
 * goes from WaitFirstPurchase to OfferInProgress and then WaitRegularPurchase, from which the next
 * offer starts; each state has a start and a length. ShowPopupIfNeed opens an offer once the wait
 * is over, while EndIfNeed and OnPurchaseSuccess close it. Packs bought during an offer are kept
 * in paidPromotionOffers, so that each is doubled once per offer.
 */
#include "game/Managers/DoubleOffer/DoubleOfferManager.h"

#include "game/Analytics/SolvencyCohortManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Extensions/BankExtensions.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/CashbackOffer/CashbackOfferManager.h"
#include "game/Managers/DoubleOffer/DoubleOfferConfig.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/GameEventIds.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/SuperSale/SuperSaleManager.h"
#include "game/Managers/TimeManager.h"
#include "game/PopUps/Offers/DoubleOfferPopup.h"
#include "game/Storage/Storage.h"

static const ConfigRecord<DoubleOfferConfig> doubleOfferRecord("double_offer_config", "Settings/BalanceConfig",
                                                               "DoubleOfferConfig");

// GetPayload writes this into a purchase and OnPurchaseSuccess looks for it, so after a change
// purchases already under way would not be doubled.
static constexpr const char* PayloadId = "x2";

struct DoubleOfferPayload {
    std::string id;
    RECORD(DoubleOfferPayload, id)
};

struct DoubleOfferManager::DoubleOfferManagerData {
    Date purchasePeriodStartUtc;
    // Saved along with the start, so a changed config affects the next period and not the one that
    // is running.
    int currentPurchasePeriodMinutes = 0;
    DoubleOfferState state = DoubleOfferState::WaitFirstPurchase;
    std::vector<std::string> paidPromotionOffers;  ///< already doubled in this offer

    RECORD(DoubleOfferManagerData, purchasePeriodStartUtc, currentPurchasePeriodMinutes, state, paidPromotionOffers)
    SAVE_ITEM("DoubleOfferManagerData")
};

DoubleOfferManager::DoubleOfferManager(const DoubleOfferConfig& config, IStorage& storage, const ITimeManager& time)
    : _config(config), _time(time), _data(storage.GetOrNew<DoubleOfferManagerData>()) {
    // Subscribed here and not in Init, which returns early without configured packs; purchases are
    // handled even then.
    Game::BankController()->OnPurchaseSuccessReceived.Add(this, &DoubleOfferManager::OnPurchaseSuccess);
}

Task<> DoubleOfferManager::Build(Game& game) {
    auto& manager = game.Build<DoubleOfferManager>(*Game::GameBalance()->DoubleOfferConfig(), *Game::Storage(),
                                                   *Game::TimeManager());
    Game::ShowcaseManager()->AddTimer(manager);
    co_return;
}

void DoubleOfferManager::Init() {
    if (_config.promotionItemsSku.empty()) return Tirvo::LogError("X2 offer store items is not configured", LogChannel);
    ActualizeOffers();
    if (_data->purchasePeriodStartUtc == Date())
        StartPeriod(DoubleOfferState::WaitFirstPurchase, _config.firstPurchasePeriodMinutes);
    // A date in the future means that the clock was set back.
    _data->purchasePeriodStartUtc = std::min(_data->purchasePeriodStartUtc, _time.UtcNow());
    // Ends an offer that ran out while the game was closed; from then on the slow update checks
    // it.
    EndIfNeed();
    Game::Instance()->OnSlowUpdate.Add(this, &DoubleOfferManager::EndIfNeed);
}

// Takes the packs of the player's payer cohort, or those of the config if it names none. They are
// read at Init and again before each offer.
void DoubleOfferManager::ActualizeOffers() {
    _actualOffersSku = Game::SolvencyCohortManager()
                           ->TryGetDoubleOffers(GameEventIds::DoubleOffer)
                           .value_or(_config.promotionItemsSku);
}

Date DoubleOfferManager::GetFinishPeriodDate() const {
    return _data->purchasePeriodStartUtc + TimeSpan::Minutes(_data->currentPurchasePeriodMinutes);
}

bool DoubleOfferManager::IsEnabled() const {
    return _config.isEnabled && _config.offerTimeMinutes > 0 && !_config.promotionItemsSku.empty() &&
           Game::SolvencyCohortManager()->IsGameEventAvailable(GameEventIds::DoubleOffer, true) &&
           !Game::SuperSaleManager()->IsEventAvailable();
}

// While IsEnabled is false, for instance during a super sale, a running offer is not shown as
// active, but its time goes on.
bool DoubleOfferManager::IsEventActualNow() const {
    return _data->state == DoubleOfferState::OfferInProgress && GetFinishPeriodDate() > _time.UtcNow() && IsEnabled();
}

// Either waiting state will do, once its period has passed. An active cashback offer holds the
// start back without changing the period.
bool DoubleOfferManager::IsOfferReadyToStart() const {
    return _data->state != DoubleOfferState::OfferInProgress && GetFinishPeriodDate() < _time.UtcNow() &&
           !Game::CashbackOfferManager()->IsEventActualNow();
}

TimeSpan DoubleOfferManager::GetTimer() const {
    return IsEventActualNow() ? GetFinishPeriodDate() - _time.UtcNow() : TimeSpan();
}

bool DoubleOfferManager::IsOfferItemAvailable(const std::string& sku) const {
    return std::ranges::count(_actualOffersSku, sku) && !std::ranges::count(_data->paidPromotionOffers, sku) &&
           IsEventActualNow();
}

std::string DoubleOfferManager::GetPayload() {
    return WriteJson(DoubleOfferPayload{PayloadId});
}

void DoubleOfferManager::ShowPopupIfNeed() {
    if (!IsEnabled() || !IsOfferReadyToStart()) return;
    ActualizeOffers();
    // Cleared before FindLeft, which leaves out the packs listed here; those bought in the
    // previous offer would otherwise stay excluded.
    _data->paidPromotionOffers.clear();
    // Without a price there is nothing to buy, and the offer would be wasted.
    if (std::ranges::none_of(FindLeft(), HasPrice)) return;
    // The period starts before the popup is created, so IsEventActualNow is already true for it.
    StartPeriod(DoubleOfferState::OfferInProgress, _config.offerTimeMinutes);
    Game::ShowcaseManager()->RequestReviewForShowcaseNewContent();
    Game::ScreenManager()->CreateScreen<DoubleOfferPopup>();
}

std::vector<StoreData> DoubleOfferManager::FindLeft() const {
    std::vector<StoreData> left = GetStoreItems();
    std::erase_if(
        left, [this](const StoreData& pack) { return std::ranges::count(_data->paidPromotionOffers, pack.Sku) > 0; });
    return left;
}

// Sets the three fields together, because the finish date is the start plus the length: 120
// minutes from 12:00 end at 14:00.
void DoubleOfferManager::StartPeriod(DoubleOfferState state, int minutes) {
    _data->state = state;
    _data->purchasePeriodStartUtc = _time.UtcNow();
    _data->currentPurchasePeriodMinutes = minutes;
}

void DoubleOfferManager::WaitForNextOffer() {
    // Read before StartPeriod overwrites the state. Only the end of a running offer is announced;
    // a purchase during a wait just starts the wait anew, with 168 hours stored as 10080 minutes.
    const bool isEnd = _data->state == DoubleOfferState::OfferInProgress;
    StartPeriod(DoubleOfferState::WaitRegularPurchase, _config.anyPurchasePeriodHours * 60);
    if (!isEnd) return;
    onDoubleOfferFinished();
    Game::ShowcaseManager()->RequestReviewForShowcaseNewContent();
}

void DoubleOfferManager::EndIfNeed() {
    // Waiting periods do not end here: they stay until ShowPopupIfNeed finds them over.
    if (_data->state != DoubleOfferState::OfferInProgress) return;
    // The player's cohort may have changed to one whose packs are all doubled already.
    if (GetFinishPeriodDate() <= _time.UtcNow() || FindLeft().empty()) WaitForNextOffer();
}

void DoubleOfferManager::OnPurchaseSuccess(const PurchaseData& purchase) {
    const bool isRunning = _data->state == DoubleOfferState::OfferInProgress;
    std::vector<std::string>& paid = _data->paidPromotionOffers;
    const auto payload = BankExtensions::TryParsePayload<DoubleOfferPayload>(purchase.Purchase);
    // A purchase made under an offer is doubled even if it arrives after the offer has ended.
    // While an offer runs, a pack that is already listed is not doubled again.
    if (payload && payload->id == PayloadId && !(isRunning && std::ranges::count(paid, purchase.ProductID))) {
        // The list belongs to the current offer, so a late purchase is not entered.
        if (isRunning) paid.push_back(purchase.ProductID);
        if (purchase.Rewards.empty())
            Tirvo::LogError(
                "Can't find any rewards for product with id: " + purchase.ProductID + ". Can't add double reward!",
                LogChannel);
        Game::CurrenciesManager()->AddRewards(purchase.Rewards, "store_x2", BoosterUnits::Hours);
        onDoubleOfferPaid();
    }
    // Outside an offer, each purchase restarts the long wait, whether it was doubled or not.
    // During an offer the wait begins only when no pack with a price is left, which already takes
    // the pack added above into account.
    if (!isRunning || std::ranges::none_of(FindLeft(), HasPrice)) WaitForNextOffer();
}
