#pragma once

#include "game/Currencies/Reward.h"

#include <optional>
#include <vector>

/// Questions to a list of rewards, and what becomes of its swipes once they are unlimited.
namespace RewardExtensions {

/// Of the first entry of that currency, when it is more than nothing.
std::optional<int> TryGetRewardAmount(const std::vector<Reward>& rewardsList, CurrencyType currency);
bool HasReward(const std::vector<Reward>& rewardsList, CurrencyType currency);

bool AreSwipesUnlimited();
/// The last swipes become gems, and join the last gems where there are any.
std::vector<Reward>& ProcessConversion(std::vector<Reward>& rewards);
/// The last swipes go without a substitute.
std::vector<Reward>& RemoveSwipesIfNeed(std::vector<Reward>& rewards);

}  // namespace RewardExtensions
