/*
 * Decides under which store product unlimited swipes are sold, and keeps the saved flag that they
 * have been bought. While the sale event runs, the percentage of matched characters selects an
 * item from the config; otherwise, or if no range fits, the full-price item is used.
 * GetStoreItemSku turns that item's name into a product id, on which GetTimer relies.
 * RestoreProduct sets the flag, which ends the availability for purchase.
 */
#include "game/Managers/Deck/UnlimitedSwipesManager.h"

#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/Deck/UnlimitedSwipesConfig.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Quests/Prospects.h"
#include "game/Storage/IStorage.h"
#include "game/Utils/Tirvo.h"

struct UnlimitedSwipesData {
    bool HasUnlimitedSwipesPaid = false;

    RECORD(UnlimitedSwipesData, HasUnlimitedSwipesPaid)
    SAVE_ITEM("UnlimitedSwipesData")
};

static constexpr const char* FullPriceItem = "UnlimitedSwipes";

// The config is kept by reference, so it has to outlive the manager.
UnlimitedSwipesManager::UnlimitedSwipesManager(IStorage& storage, const UnlimitedSwipesConfig& config)
    : _config(config), _data(storage.GetOrNew<UnlimitedSwipesData>()) {}

bool UnlimitedSwipesManager::HasUnlimitedSwipesBeenPaid() const {
    return _data->HasUnlimitedSwipesPaid;
}

bool UnlimitedSwipesManager::TellIfPending(const std::string& sku) const {
    const auto bringsThem = [this](const PurchaseData& pending) { return ComeWith(pending.ProductID); };
    // The product is tested first, so that an unrelated one never leads to a message about a
    // pending purchase.
    return ComeWith(sku) && Game::BankController()->TellIfPending(bringsThem);
}

bool UnlimitedSwipesManager::IsStillWanted(const std::string& sku) const {
    // The paid flag is tested before TellIfPending, so a player who already has them is not told
    // about a pending order.
    return !ComeWith(sku) || (!HasUnlimitedSwipesBeenPaid() && !TellIfPending(sku));
}

bool UnlimitedSwipesManager::AreUnlimitedSwipesAvailableForPurchase() const {
    return !HasUnlimitedSwipesBeenPaid() && Prospects::CanMatchWanted();
}

// The exchange sets the flag and returns its old value, so the event fires only for the first
// grant. A later grant goes to Store::MakeGood; if it came with the pack, the full-price product
// is passed in its place, as only that part is a duplicate.
void UnlimitedSwipesManager::RestoreProduct(const std::string& sku) {
    if (!ComeWith(sku)) return;
    // Bought a second time, on another phone.
    if (std::exchange(_data->HasUnlimitedSwipesPaid, true))
        return Store::MakeGood(IsResponsible(sku) ? sku : UnlimitedSwipesSku);
    onUnlimitedSwipesPurchased();
}

bool UnlimitedSwipesManager::IsResponsible(const std::string& sku) const {
    return sku == UnlimitedSwipesSku || IsDiscountSku(sku);
}

bool UnlimitedSwipesManager::IsProductAvailableForPurchase(const std::string& sku) const {
    return IsResponsible(sku) && AreUnlimitedSwipesAvailableForPurchase();
}

bool UnlimitedSwipesManager::IsDiscountSku(const std::string& sku) {
    return sku == UnlimitedSwipesDiscount1Sku || sku == UnlimitedSwipesDiscount2Sku ||
           sku == UnlimitedSwipesDiscount3Sku;
}

int UnlimitedSwipesManager::GetMatchedCharactersPercentage() const {
    const SwipesManager& deck = *Game::SwipesManager();
    int matched = 0, open = 0;
    for (const auto& [id, state] : deck.GetCharactersStates()) {
        const ISwipeableObject& character = *deck.GetSwipeableInfoById(id);
        if (deck.GetCharacterIsDummy(character)) continue;
        matched += state == CharacterState::PendingMatch || state == CharacterState::Matched;
        open += deck.IsCharCanBeMatched(character);
    }
    // The division is in integers: 3 matched and 5 open give 300 / 8 = 37. The test for 0 also
    // avoids dividing by zero when nothing is matched or open.
    return matched == 0 ? 0 : 100 * matched / (matched + open);
}

std::optional<std::string> UnlimitedSwipesManager::TryGetUserLiveOpsCohortStoreItemName() const {
    const UnlimitedSwipesRangeConfig* range = _config.FindRange(GetMatchedCharactersPercentage());
    return range ? std::optional(range->storeItemName) : std::nullopt;
}

std::string UnlimitedSwipesManager::GetStoreItemName() const {
    if (!Game::EventManager()->IsEventActualNow(GameEventIds::UnlimitedSwipesLiveOpsSale)) return FullPriceItem;
    return TryGetUserLiveOpsCohortStoreItemName().value_or(FullPriceItem);
}

// Discount names come from the config, so a new one needs a branch here and its product id in
// IsDiscountSku, without which GetTimer shows no time for it.
std::string UnlimitedSwipesManager::GetStoreItemSku() const {
    const std::string name = GetStoreItemName();
    if (name == FullPriceItem) return UnlimitedSwipesSku;
    if (name == "UnlimitedSwipesDiscount1") return UnlimitedSwipesDiscount1Sku;
    if (name == "UnlimitedSwipesDiscount2") return UnlimitedSwipesDiscount2Sku;
    if (name == "UnlimitedSwipesDiscount3") return UnlimitedSwipesDiscount3Sku;
    Tirvo::LogError("Can't find and sku for UnlimitedSwipesManager!", LogChannel);
    return "";
}

TimeSpan UnlimitedSwipesManager::GetTimer() const {
    // The event may still be running while the full price applies or the swipes cannot be bought;
    // no countdown is given then.
    if (!IsDiscountSku(GetStoreItemSku()) || !AreUnlimitedSwipesAvailableForPurchase()) return {};
    return Game::EventManager()->GetTimer(GameEventIds::UnlimitedSwipesLiveOpsSale);
}
