#pragma once

#include "game/Tabs/StoreTab/StoreData.h"

/// An offer that adds something to some of the store's packs.
struct IOfferWithStoreItemProvider {
    virtual ~IOfferWithStoreItemProvider() = default;
    /// The packs of the offer, in the order of the store.
    virtual std::vector<StoreData> GetStoreItems() const = 0;
    virtual bool IsOfferItemAvailable(const std::string& sku) const = 0;

protected:
    static std::vector<StoreData> FindStoreItems(const std::vector<std::string>& skus);
    /// Whether the store knows the price. The offer doesn't begin without one.
    static bool HasPrice(const StoreData& item);
};
