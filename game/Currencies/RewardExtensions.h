#pragma once

#include "game/Currencies/Reward.h"

#include <optional>
#include <vector>

/// Helpers for lists of rewards, and the conversion of swipes for players who have unlimited swipes.
namespace RewardExtensions {

/// The amount of the first entry of that currency, if it is above 0.
std::optional<int> TryGetRewardAmount(const std::vector<Reward>& rewardsList, CurrencyType currency);
bool HasReward(const std::vector<Reward>& rewardsList, CurrencyType currency);
/// Whether any amount is above 0.
bool HasAnyReward(const std::vector<Reward>& rewardsList);

bool AreSwipesUnlimited();
/// Converts the last swipes to gems and adds them to the last gems, if the list has any.
std::vector<Reward>& ProcessConversion(std::vector<Reward>& rewards);
/// Removes the last swipes without a substitute.
std::vector<Reward>& RemoveSwipesIfNeed(std::vector<Reward>& rewards);

}  // namespace RewardExtensions
