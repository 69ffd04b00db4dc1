#pragma once

#include "game/Currencies/Reward.h"
#include "game/KVOD/Bank/BankProduct.h"

#include <vector>

/// A product that can be sold, with its goods. Also known as `BankController::StoreItem`.
struct BankStoreItem {
    std::string Sku;
    ::ProductType ProductType = ::ProductType::Consumable;
    std::vector<Reward> Rewards;  ///< a booster counts in hours
};

/// A feature that sells products of its own. The bank asks for them once, at the start.
struct IStoreItemsProvider {
    virtual ~IStoreItemsProvider() = default;
    virtual std::vector<BankStoreItem> GetAllStoreItems() const = 0;
};
