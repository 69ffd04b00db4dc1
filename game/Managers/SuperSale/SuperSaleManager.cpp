/*
 * Prepares the sale's packs from the configuration and pays a percentage on top of the rewards of
 * each purchase that qualifies. A received purchase first goes through PayBonus, which stores its
 * date; when the success popup closes, the sale is ended if that date lies in the running event.
 * The stored date is what makes the event unavailable after a purchase, in later sessions too. A
 * payload sent with the order carries the promised percentage, so the bonus doesn't depend on the
 * offers at the time of payment.
 */
#include "game/Managers/SuperSale/SuperSaleManager.h"

#include "game/Currencies/CurrenciesManager.h"
#include "game/Extensions/BankExtensions.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/PopUps/LiveOps/SuperSaleLiveOpsPopup.h"
#include "game/Screens/Store/StoreScreen.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"

static constexpr const char* SuperSaleConfigKey = "super_sale_config";
static const ConfigRecord<SuperSaleConfig> superSaleRecord(SuperSaleConfigKey, "Settings/BalanceConfig",
                                                           "SuperSaleConfig");

struct SuperSaleManager::SuperSaleData {
    Date lastLiveOpsPurchaseDate;  ///< local time
    RECORD(SuperSaleData, lastLiveOpsPurchaseDate)
    SAVE_ITEM("SuperSaleData")
};

namespace {

// GetPayload writes it into an order and PayBonus reads it back, possibly in a later session, so a
// change to the fields affects orders that are still open.
struct SuperSalePayload {
    std::string id;
    float bonusPercent = 0;
    RECORD(SuperSalePayload, id, bonusPercent)
};

}  // namespace

// The balance configuration, the storage, the bank controller and the showcase manager are used
// here, so they have to exist before this step.
Task<> SuperSaleManager::Build(::Game& game) {
    auto& sale = game.Build<SuperSaleManager>(*Game::GameBalance()->GetConfig<SuperSaleConfig>(SuperSaleConfigKey),
                                              *Game::Storage(), *Game::BankController());
    Game::ShowcaseManager()->AddTimer(sale);
    co_return;
}

SuperSaleManager::SuperSaleManager(const SuperSaleConfig& config, IStorage& storage, BankController& bank)
    : _isEnabled(config.isEnabled), _offers(config.offers), _data(storage.GetOrNew<SuperSaleData>()) {
    for (StoreData& offer : _offers) {
        const StoreData sold = Store::FindStoreDataByProductId(offer.Sku);
        const StoreData* usual = Game::StoreConfig()->TryGetItem(offer.Name);
        // The bank gives the store's goods for a product that the store has, whatever the sale lists.
        if (!sold.Sku.empty())
            offer.SetActualRewards(sold.ActualRewards());
        else if (usual && offer.ActualRewards().empty())
            offer.SetActualRewards(usual->ActualRewards());
        // A negative discount counts as no bonus: -10 becomes 0, and this is also what a payload
        // then promises.
        offer.Discount = std::max(offer.Discount, 0.f);
    }
    bank.OnPurchaseSuccessReceived.Add(this, &SuperSaleManager::PayBonus);
    // Not when the purchase is received: other listeners still have to handle it, and the success popup comes first.
    bank.OnPurchaseSuccessPopupClosed.Add(this, [this](const PurchaseData& purchase) {
        // PayBonus has stored the date by now. An older order that is paid late fails the second
        // test, so the running sale goes on.
        if (TryGetStoreData(purchase.ProductID) && IsPaidInCurrentPeriod()) FinishSuperSale();
    });
}

bool SuperSaleManager::IsEventAvailable() const {
    return _isEnabled && !IsPaidInCurrentPeriod() &&
           Game::EventManager()->IsEventActualNow(GameEventIds::SuperSaleLiveOps);
}

bool SuperSaleManager::IsPaidInCurrentPeriod() const {
    EventManager& events = *Game::EventManager();
    // Both ends of the event count as inside. A date from an earlier event lies before the new
    // start, so the sale opens again without a reset.
    const Date paid = _data->lastLiveOpsPurchaseDate;
    return events.IsEventActualNow(GameEventIds::SuperSaleLiveOps) &&
           events.GetStartDate(GameEventIds::SuperSaleLiveOps) <= paid &&
           paid <= events.GetEndDate(GameEventIds::SuperSaleLiveOps);
}

std::vector<StoreData> SuperSaleManager::GetOffersWithPrice() const {
    std::vector<StoreData> offers;
    std::ranges::copy_if(_offers, std::back_inserter(offers), [](const StoreData& offer) {
        return Game::BankController()->GetPriceText(offer.Sku).has_value();
    });
    return offers;
}

const StoreData* SuperSaleManager::TryGetStoreData(const std::string& sku) const {
    // The pointer leads into `_offers`, which isn't changed after the constructor, so it stays
    // valid as long as this manager lives.
    const auto found = std::ranges::find(_offers, sku, &StoreData::Sku);
    return found == _offers.end() ? nullptr : &*found;
}

int SuperSaleManager::GetBonus(float percent, int amount) {
    constexpr float most = 2e9f;  // the payload may hold any number, and an amount is an int
    // The cast drops the fraction: 25 % of 50 is 12.5 and gives 12. The clamp has to come before
    // the cast, because converting a float beyond the range of int is undefined; a negative result
    // becomes 0.
    return static_cast<int>(std::clamp(percent / 100 * static_cast<float>(amount), 0.f, most));
}

std::string SuperSaleManager::GetPayload(const std::string& sku) const {
    const StoreData* offer = TryGetStoreData(sku);
    // Fixes the percentage at the time of the order. Without a running sale or a matching pack the
    // text is empty, and PayBonus finds no promise.
    return offer && IsEventAvailable() ? WriteJson(SuperSalePayload{Source, offer->Discount}) : "";
}

TimeSpan SuperSaleManager::GetTimer() const {
    return IsEventAvailable() ? Game::EventManager()->GetTimer(GameEventIds::SuperSaleLiveOps) : TimeSpan();
}

std::vector<BankStoreItem> SuperSaleManager::GetAllStoreItems() const {
    std::vector<BankStoreItem> items;
    // Products that the bank has registered already are left out, so they aren't listed a second
    // time.
    for (const StoreData& offer : _offers)
        if (!Game::BankController()->IsStoreItemRegistered(offer.Sku))
            items.push_back({offer.Sku, ProductType::Consumable, offer.ActualRewards()});
    return items;
}

void SuperSaleManager::PayBonus(const PurchaseData& purchase) {
    const auto payload = BankExtensions::TryParsePayload<SuperSalePayload>(purchase.Purchase);
    const StoreData* offer = TryGetStoreData(purchase.ProductID);
    const bool isPromised = payload && payload->id == Source;
    // A promise is enough by itself, even if the sale is over or the pack is gone. Without one,
    // the pack must be on sale now.
    if (!isPromised && !(offer && IsEventAvailable())) return;
    // The promise also goes before the current offer: an order made at 25 pays 25 even if the pack
    // now has 50.
    const float percent = isPromised ? payload->bonusPercent : offer->Discount;
    // An order from an earlier sale that is paid during this one doesn't end this one.
    const Date date = isPromised ? purchase.PurchaseTime.ToLocal() : Game::TimeManager()->Now();
    // The later date is kept, so an old order that arrives late can't reopen a sale that is
    // already paid. This has to follow the test above, since storing the date makes
    // IsEventAvailable false.
    _data->lastLiveOpsPurchaseDate = std::max(_data->lastLiveOpsPurchaseDate, date);
    // Adds the bonus alone: a reward of 100 at 25 % adds 25 here.
    for (const Reward& reward : purchase.Rewards)
        Game::CurrenciesManager()->AddCurrency(reward.currency, GetBonus(percent, reward.amount), Source,
                                               BoosterUnits::Hours);
}

void SuperSaleManager::FinishSuperSale() {
    // Only the first call in a session has an effect.
    if (std::exchange(_isFinished, true)) return;
    Game::ScreenManager()->CloseScreenIfExists<SuperSaleLiveOpsPopup>();
    if (auto* store = Game::ScreenManager()->FindScreen<StoreScreen>()) store->Rebuild(StoreTabId::Gems);
}
