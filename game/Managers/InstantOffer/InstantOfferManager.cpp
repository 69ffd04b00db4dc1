/*
 * Shows an extra pack when the popup of a successful purchase closes. The solvency cohort names
 * the pack's SKU, and the configuration supplies its contents. A stored flag allows one popup in
 * each scoring period, and the cohort manager's event for a new period resets it.
 */
#include "game/Managers/InstantOffer/InstantOfferManager.h"

#include "game/Analytics/SolvencyCohortManager.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/GameEventIds.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Offers/InstantOfferPopup.h"
#include "game/Screens/Store/StoreScreen.h"
#include "game/Storage/Storage.h"

static const ConfigRecord<InstantOfferConfig> instantOfferRecord("instant_offer_config", "Settings/BalanceConfig",
                                                                 "InstantOfferConfig");

struct InstantOfferManager::InstantOfferData {
    bool isPurchasedInThisPeriod = false;  ///< the popup was shown in this period, whether it sold something or not
    RECORD(InstantOfferData, isPurchasedInThisPeriod)
    SAVE_ITEM("InstantOfferData")
};

// The pointer refers into `offers`, so it is valid only while that vector is unchanged. With
// duplicate SKUs, the first one wins.
const StoreData* InstantOfferConfig::GetStoreData(const std::string& sku) const {
    const auto found = std::ranges::find(offers, sku, &StoreData::Sku);
    return found == offers.end() ? nullptr : &*found;
}

Task<> InstantOfferManager::Build(::Game& game) {
    // The balance, storage, cohort manager and bank are dereferenced here, so this step must run
    // after they were built.
    game.Build<InstantOfferManager>(*Game::GameBalance()->InstantOfferConfig(), *Game::Storage(),
                                    *Game::SolvencyCohortManager(), *Game::BankController());
    co_return;
}

InstantOfferManager::InstantOfferManager(const InstantOfferConfig& config, IStorage& storage,
                                         SolvencyCohortManager& cohorts, BankController& bank)
    : _config(config), _cohorts(cohorts), _data(storage.GetOrNew<InstantOfferData>()) {
    cohorts.OnScoringPeriodChanged.Add(this, [this] { _data->isPurchasedInThisPeriod = false; });
    bank.OnPurchaseSuccessPopupClosed.Add(this, &InstantOfferManager::TryShowInstantOffer);
}

std::vector<BankStoreItem> InstantOfferManager::GetAllStoreItems() const {
    std::vector<BankStoreItem> items;
    // Lists the packs of all cohorts, not just the one that the current player would be offered.
    for (const StoreData& offer : _config.offers)
        items.push_back({offer.Sku, ProductType::Consumable, offer.ActualRewards()});
    return items;
}

bool InstantOfferManager::IsOfferReady() const {
    return !_data->isPurchasedInThisPeriod && _cohorts.IsGameEventAvailable(GameEventIds::InstantOffer, true);
}

bool InstantOfferManager::IsGemsTabOpen() {
    const auto* store = Game::ScreenManager()->FindScreen<StoreScreen>();
    return store && store->GetActualTab() == StoreTabId::Gems;
}

// It doesn't matter which product was bought. Buying the offered pack leads here too, but by then
// the flag is set, so no second popup follows in the same period.
void InstantOfferManager::TryShowInstantOffer(const PurchaseData&) {
    if (!IsOfferReady() || !IsGemsTabOpen()) return;
    const auto* cohort = _cohorts.TryGetCurrentCohort(GameEventIds::InstantOffer);
    const StoreData* pack =
        cohort && cohort->instantOfferSku ? _config.GetStoreData(*cohort->instantOfferSku) : nullptr;
    // A pack that can't be shown or sold must not use up the period.
    if (!pack || !RewardExtensions::HasAnyReward(pack->ActualRewards())) return;
    // Without a price text from the bank, the popup would have no price to show.
    if (!Game::BankController()->GetPriceText(pack->Sku)) return;
    auto* popup = Game::ScreenManager()->CreateScreen<InstantOfferPopup>();
    if (!popup) return;
    popup->Init(*pack, cohort->solvencyRateId, Game::BankController()->SourceInfo().Source);
    // Set last, after each check that can give up, so a failed attempt leaves the offer ready for
    // the next purchase.
    _data->isPurchasedInThisPeriod = true;
}
