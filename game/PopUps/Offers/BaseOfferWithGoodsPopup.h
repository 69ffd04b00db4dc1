#pragma once

#include "game/PopUps/StoreItemsBasePopup.h"

struct IOfferWithStoreItemProvider;

/// Sells the packs with which an offer promises more, and leads to the whole store.
class BaseOfferWithGoodsPopup : public StoreItemsBasePopup {
    COMPONENT(BaseOfferWithGoodsPopup, StoreItemsBasePopup)

protected:
    /// Those that are still to be had.
    void SetupOffer(const IOfferWithStoreItemProvider& offer, const PurchaseSourceInfo& info);
};
