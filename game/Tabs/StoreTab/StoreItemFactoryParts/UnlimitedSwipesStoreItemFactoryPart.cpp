/*
 * Sells unlimited swipes through one tile whose record the swipes manager chooses, and reports
 * that manager's timer. The requested name, matched regardless of case, only decides whether this
 * part applies.
 */
#include "game/Tabs/StoreTab/StoreItemFactoryParts/UnlimitedSwipesStoreItemFactoryPart.h"

#include "game/Extensions/StringExtensions.h"
#include "game/Game.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/Tabs/StoreTab/StoreAndShowcaseItemNames.h"
#include "game/Tabs/StoreTab/StoreItemProviderLink.h"

REGISTER_COMPONENT(UnlimitedSwipesStoreItemFactoryPart)

bool UnlimitedSwipesStoreItemFactoryPart::CanBeApplied(const std::string& name) const {
    return EqualsIgnoreCase(name, StoreAndShowcaseItemNames::UnlimitedSwipes) &&
           Game::UnlimitedSwipesManager()->AreUnlimitedSwipesAvailableForPurchase();
}

void UnlimitedSwipesStoreItemFactoryPart::Create(const std::string&, IStoreItemsContainer& container) const {
    const UnlimitedSwipesManager& swipes = *Game::UnlimitedSwipesManager();
    // The lookup uses the manager's current item name instead of the requested one, so the same
    // place can show different records.
    const StoreData* record = FindRecord(swipes.GetStoreItemName());
    // CanBeApplied asked about unlimited swipes in general; this asks about the SKU actually
    // found.
    if (!record || !swipes.IsProductAvailableForPurchase(record->Sku)) return;
    Setup(container.InsertItem(_itemTemplate), *record, container)
        .Add<StoreItemProviderLink>()
        .Init(record->Sku, swipes);
}

TimeSpan UnlimitedSwipesStoreItemFactoryPart::GetTimer() const {
    return Game::UnlimitedSwipesManager()->GetTimer();
}
