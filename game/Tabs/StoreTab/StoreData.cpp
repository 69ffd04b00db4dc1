/*
 * Picks the reward list that applies on the running platform, for reading, replacing or
 * converting.
 */
#include "game/Tabs/StoreTab/StoreData.h"

#include "game/Currencies/RewardExtensions.h"
#include "game/KVOD/Bank/PlatformCode.h"

// The first entry for the running platform wins; without one the common list is used. Being a
// template, it serves const and mutable records, so reads and writes reach the same list.
template <class Data>
static auto& FindActualRewards(Data& data) {
    for (auto& special : data.PlatformSpecificRewards)
        if (special.targetPlatform == RunningPlatformCode()) return special.rewards;
    return data.Rewards;
}

const std::vector<Reward>& StoreData::ActualRewards() const {
    return FindActualRewards(*this);
}

void StoreData::SetActualRewards(std::vector<Reward> rewards) {
    FindActualRewards(*this) = std::move(rewards);
}

std::vector<Reward> StoreData::ProcessedRewards() const {
    // Conversion works on a copy, so the record keeps its original rewards.
    std::vector<Reward> rewards = ActualRewards();
    RewardExtensions::ProcessConversion(rewards);
    return rewards;
}
