#pragma once

#include "game/Currencies/Reward.h"

#include <functional>

/// Grants a reward and flies it to its counter, if `claim` returns true because it has just marked the reward as taken.
/// Both changes are saved together, so neither a second claim nor a kill in between pays twice or loses the reward.
/// `onLanded` is called when the reward has reached its counter.
bool PayForClaim(const std::function<bool()>& claim, Reward reward, std::string_view source,
                 BoosterUnits boosterUnits = BoosterUnits::Minutes, const std::function<void()>& onLanded = {});
