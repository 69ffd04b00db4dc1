/*
 * Asks the manager of the configured token whether it knows a name, then inserts a tile and binds
 * it to that name and the same manager.
 */
#include "game/Tabs/StoreTab/StoreItemFactoryParts/LuckyHandItemFactoryPart.h"

#include "game/Managers/LuckyHand/IMetaGameManager.h"
#include "game/Tabs/StoreTab/SimpleMetaGamePurchaseItem.h"

REGISTER_COMPONENT(LuckyHandItemFactoryPart)

bool LuckyHandItemFactoryPart::CanBeApplied(const std::string& name) const {
    return IMetaGameManager::Of(_token).GetStoreData(name);
}

void LuckyHandItemFactoryPart::Create(const std::string& name, IStoreItemsContainer& container) const {
    container.InsertItem(_storeItem).Get<SimpleMetaGamePurchaseItem>()->Init(name, IMetaGameManager::Of(_token));
}
