/*
 * Builds the packs of an offer as big tiles.
 */
#include "game/Tabs/StoreTab/StoreItemFactoryParts/OfferPackItemFactoryPart.h"

REGISTER_COMPONENT(OfferPackItemFactoryPart)

void OfferPackItemFactoryPart::Create(const std::string& name, IStoreItemsContainer& container) const {
    // Without a last row nothing has been placed yet, so this is the first pack.
    const std::string& path = container.LastRow() ? _itemTemplate : _firstTemplate;
    Setup(container.PlaceItem(path, StoreItemBackroundSize::Big), *FindRecord(name), container);
}
