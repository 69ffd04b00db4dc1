/*
 * Gives the parts their two common steps, finding a product's record by name and handing it to a
 * tile.
 */
#include "game/Tabs/StoreTab/IItemFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "game/Tabs/StoreTab/StorePurchaseItem.h"

REGISTER_COMPONENT(IItemFactoryPart)

const StoreData* IItemFactoryPart::FindRecord(const std::string& name) {
    return Game::StoreConfig()->TryGetItem(name);
}

Object& IItemFactoryPart::Setup(Object& item, const StoreData& record, const IStoreItemsContainer& container) {
    // The source is read here, so the container's must be set before its tiles are built.
    Ref(item.Get<StorePurchaseItem>())->Setup(record, container.SourceInfo());
    return item;
}
