#pragma once

#include "game/PopUps/Store/StoreItemsBasePopup.h"
#include "game/Tabs/StoreTab/StoreData.h"

struct IOfferWithStoreItemProvider;

/// Sells the packs with which an offer promises more, and leads to the whole store.
class BaseOfferWithGoodsPopup : public StoreItemsBasePopup {
    COMPONENT(BaseOfferWithGoodsPopup, StoreItemsBasePopup)

protected:
    /// Shows those that are still to be had.
    std::vector<StoreData> SetupOffer(const IOfferWithStoreItemProvider& offer, const PurchaseSourceInfo& info);
};
