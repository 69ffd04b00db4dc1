#pragma once

#include "game/Currencies/Reward.h"

#include <vector>

/// One prize of a draw.
struct RewardWithProbability {
    float probability = 0;  ///< a weight among the others, no fraction of 1
    Reward reward;

    RECORD(RewardWithProbability, probability, reward)
};

/// What a draw has given, and which of the prizes it was.
struct RewardWithIndex {
    Reward reward;
    int index = 0;
};

namespace RewardWithProbabilityExtensions {

/// Who has no weight never wins, unless nobody has any: then it is the last one. -1 of an empty list.
int GetRandomRewardIndex(const std::vector<RewardWithProbability>& rewards);
/// The same with what the dice said, from 0 to 1.
int GetRewardIndexAt(const std::vector<RewardWithProbability>& rewards, float fraction);
/// An empty list pays no gems.
Reward GetRandomReward(const std::vector<RewardWithProbability>& rewards, int& selectedRewardId);
Reward GetRandomReward(const std::vector<RewardWithProbability>& rewards);

}  // namespace RewardWithProbabilityExtensions
