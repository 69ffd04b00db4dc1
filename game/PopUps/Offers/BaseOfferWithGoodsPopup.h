#pragma once

#include "game/PopUps/Store/StoreItemsBasePopup.h"
#include "game/Tabs/StoreTab/StoreData.h"

struct IOfferWithStoreItemProvider;

/// A popup that sells the packs of an offer, and has a button to the store.
class BaseOfferWithGoodsPopup : public StoreItemsBasePopup {
    COMPONENT(BaseOfferWithGoodsPopup, StoreItemsBasePopup)

protected:
    /// Shows the packs that are still available, and returns them.
    std::vector<StoreData> SetupOffer(const IOfferWithStoreItemProvider& offer, const PurchaseSourceInfo& info);
};
