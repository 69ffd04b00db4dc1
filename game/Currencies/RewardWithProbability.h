#pragma once

#include "game/Currencies/Reward.h"

#include <vector>

/// One prize of a draw.
struct RewardWithProbability {
    float probability = 0;  ///< a weight relative to the other prizes, not a fraction of 1
    Reward reward;

    RECORD(RewardWithProbability, probability, reward)
};

/// The result of a draw: the reward and its index in the list.
struct RewardWithIndex {
    Reward reward;
    int index = 0;
};

namespace RewardWithProbabilityExtensions {

/// A prize without weight is never drawn, unless no prize has one: then the last is. -1 for an empty list.
int GetRandomRewardIndex(const std::vector<RewardWithProbability>& rewards);
/// The same with a given roll from 0 to 1.
int GetRewardIndexAt(const std::vector<RewardWithProbability>& rewards, float fraction);
/// For an empty list, 0 gems.
Reward GetRandomReward(const std::vector<RewardWithProbability>& rewards, int& selectedRewardId);
Reward GetRandomReward(const std::vector<RewardWithProbability>& rewards);

}  // namespace RewardWithProbabilityExtensions
