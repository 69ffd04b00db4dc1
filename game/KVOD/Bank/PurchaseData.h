#pragma once

#include "game/Currencies/Reward.h"
#include "game/KVOD/Bank/BankPurchaseResult.h"

#include <vector>

/// A purchase as everybody in the game hears of it.
struct PurchaseData {
    std::string ProductID;
    ProductType Type = ProductType::Consumable;
    bool IsPending = false;
    Date PurchaseTime;  ///< UTC
    BankPurchaseResult Purchase;
    std::vector<Reward> Rewards;  ///< a booster counts in hours

    /// As they are paid: who has unlimited swipes gets gems in place of swipes.
    std::vector<Reward> ProcessedRewards() const;
};
