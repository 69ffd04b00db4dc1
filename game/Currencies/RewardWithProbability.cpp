/*
 * Draws a prize by weight. GetRewardIndexAt walks through the list and adds up weights until they
 * reach the roll's share of the total, and the other functions supply the roll or look up the
 * reward.
 */
#include "game/Currencies/RewardWithProbability.h"

#include "game/Utils/Dice.h"

#include <limits>

namespace RewardWithProbabilityExtensions {

static bool CanWin(const RewardWithProbability& entry) {
    // Zero, negative and NaN weights all fail this comparison, so they stay out of both sums.
    return entry.probability >= 8 * std::numeric_limits<float>::denorm_min();
}

int GetRandomRewardIndex(const std::vector<RewardWithProbability>& rewards) {
    return GetRewardIndexAt(rewards, Dice::Fraction());
}

int GetRewardIndexAt(const std::vector<RewardWithProbability>& rewards, float fraction) {
    double total = 0;
    for (const auto& entry : rewards)
        if (CanWin(entry)) total += entry.probability;
    // Added up in the same order as above, so that rounding can't put the highest roll beyond the last prize.
    double reached = 0;
    for (std::size_t i = 0; i < rewards.size(); ++i) {
        // Without this, a roll of 0 would pick a leading prize of weight 0, since 0 <= 0 holds.
        if (!CanWin(rewards[i])) continue;
        reached += rewards[i].probability;
        // With weights 1, 0 and 3 the total is 4. A roll of 0.25 gives 1 and picks index 0, a roll
        // of 0.5 gives 2 and picks index 2.
        if (fraction * total <= reached) return static_cast<int>(i);
    }
    // The cast comes before the subtraction, so an empty list gives -1 and not a wrapped unsigned
    // number.
    return static_cast<int>(rewards.size()) - 1;
}

Reward GetRandomReward(const std::vector<RewardWithProbability>& rewards, int& selectedRewardId) {
    selectedRewardId = GetRandomRewardIndex(rewards);
    return selectedRewardId < 0 ? Reward() : rewards[static_cast<std::size_t>(selectedRewardId)].reward;
}

Reward GetRandomReward(const std::vector<RewardWithProbability>& rewards) {
    int index = 0;
    return GetRandomReward(rewards, index);
}

}  // namespace RewardWithProbabilityExtensions
