#pragma once

#include "game/Currencies/Reward.h"
#include "game/KVOD/Bank/BankPurchaseResult.h"

#include <vector>

/// One purchase, as the bank's events pass it on.
struct PurchaseData {
    std::string ProductID;
    ProductType Type = ProductType::Consumable;
    bool IsPending = false;
    Date PurchaseTime;  ///< UTC
    BankPurchaseResult Purchase;
    std::vector<Reward> Rewards;  ///< a booster counts in hours
    std::string Title;            ///< what it has brought, in words; empty if gems came in place of that

    /// The rewards as they are added: a player with unlimited swipes gets gems instead of swipes.
    std::vector<Reward> ProcessedRewards() const;
};
