/*
 * Builds the large pack's tile from its own record and size, and links it to the manager of
 * unlimited swipes.
 */
#include "game/Tabs/StoreTab/StoreItemFactoryParts/UltraLavishPackStoreItemFactoryPart.h"

#include "game/Extensions/StringExtensions.h"
#include "game/Game.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/Tabs/StoreTab/StoreAndShowcaseItemNames.h"
#include "game/Tabs/StoreTab/StoreItemProviderLink.h"

REGISTER_COMPONENT(UltraLavishPackStoreItemFactoryPart)

bool UltraLavishPackStoreItemFactoryPart::CanBeApplied(const std::string& name) const {
    // The name is matched regardless of case, and refused once unlimited swipes can't be bought.
    return EqualsIgnoreCase(name, StoreAndShowcaseItemNames::UltraLavishPack) &&
           Game::UnlimitedSwipesManager()->AreUnlimitedSwipesAvailableForPurchase();
}

void UltraLavishPackStoreItemFactoryPart::Create(const std::string& name, IStoreItemsContainer& container) const {
    const StoreData* record = FindRecord(name);
    if (!record) return;
    // The item is kept for the link below, which gets the SKU of unlimited swipes instead of the
    // record's own.
    Object& item = Setup(container.PlaceItem(_itemTemplate, record->BackgroundSize), *record, container);
    // The link also removes the tile when the cards were bought on another page while this one was hidden.
    item.Add<StoreItemProviderLink>().Init(UnlimitedSwipesManager::UnlimitedSwipesSku, *Game::UnlimitedSwipesManager());
}
