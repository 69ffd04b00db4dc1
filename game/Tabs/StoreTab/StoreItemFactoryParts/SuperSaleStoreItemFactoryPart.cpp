/*
 * Merges two records into one tile: the store's is the base, and the sale's replaces discount, tag
 * and rewards.
 */
#include "game/Tabs/StoreTab/StoreItemFactoryParts/SuperSaleStoreItemFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/SuperSale/SuperSaleManager.h"

REGISTER_COMPONENT(SuperSaleStoreItemFactoryPart)

const StoreData* SuperSaleStoreItemFactoryPart::FindSale(const std::string& name) {
    const SuperSaleManager& sale = *Game::SuperSaleManager();
    // The name leads to the store's record, and its SKU to the sale's. The result is null if
    // either is missing or no event is available.
    const StoreData* record = sale.IsEventAvailable() ? FindRecord(name) : nullptr;
    return record ? sale.TryGetStoreData(record->Sku) : nullptr;
}

void SuperSaleStoreItemFactoryPart::Create(const std::string& name, IStoreItemsContainer& container) const {
    // The tile must show what the sale pays, which may differ from the store's record.
    const StoreData& sale = *FindSale(name);
    // A copy, so the sale's values don't reach the store's own record.
    StoreData record = *FindRecord(name);
    record.Discount = sale.Discount;
    record.TagId = sale.TagId;
    record.SetActualRewards(sale.ActualRewards());
    Setup(container.PlaceItem(_itemTemplate), record, container);
}
