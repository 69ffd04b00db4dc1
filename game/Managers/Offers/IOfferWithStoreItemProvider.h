#pragma once

#include "game/Tabs/StoreTab/StoreData.h"

/// An offer that promises more with some of the store's packs.
struct IOfferWithStoreItemProvider {
    virtual ~IOfferWithStoreItemProvider() = default;
    /// All that it is about, in the order of the store.
    virtual std::vector<StoreData> GetStoreItems() const = 0;
    virtual bool IsOfferItemAvailable(const std::string& sku) const = 0;

protected:
    static std::vector<StoreData> FindStoreItems(const std::vector<std::string>& skus);
    /// Else it doesn't come by itself.
    static bool HasPrice(const StoreData& item);
};
