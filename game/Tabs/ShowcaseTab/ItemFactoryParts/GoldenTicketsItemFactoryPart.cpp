/*
 * Matches store item names to golden tickets and sets up a purchase tile for each.
 */
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/GoldenTicketsItemFactoryPart.h"

#include "game/Tabs/StoreTab/StorePurchaseItem.h"

REGISTER_COMPONENT(GoldenTicketsItemFactoryPart)

bool GoldenTicketsItemFactoryPart::CanBeApplied(const std::string& name) const {
    // The name must be listed here and also have a record, because Create dereferences that
    // record.
    return std::ranges::count(_goldenTicketIds, name) && FindRecord(name);
}

void GoldenTicketsItemFactoryPart::Create(const std::string& name, IStoreItemsContainer& container) const {
    container.InsertItem(_itemTemplate, StoreItemBackroundSize::Big)
        .Get<StorePurchaseItem>()
        ->Setup(*FindRecord(name), PurchaseSourceInfo("store"));
}
