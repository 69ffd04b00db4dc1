/*
 * Converts a copy, so the rewards kept in the purchase stay unchanged.
 */
#include "game/KVOD/Bank/PurchaseData.h"

#include "game/Currencies/RewardExtensions.h"

std::vector<Reward> PurchaseData::ProcessedRewards() const {
    std::vector<Reward> rewards = Rewards;
    RewardExtensions::ProcessConversion(rewards);
    return rewards;
}
