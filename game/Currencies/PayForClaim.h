#pragma once

#include "game/Currencies/Reward.h"

#include <functional>

/// Pays a reward and lets it fly, if `claim` says that it has just been marked as taken. Both are saved in one piece,
/// so a second claim or a kill in between pays neither twice nor half. `onLanded` is called when the reward has reached
/// its counter.
bool PayForClaim(const std::function<bool()>& claim, Reward reward, std::string_view source,
                 BoosterUnits boosterUnits = BoosterUnits::Minutes, const std::function<void()>& onLanded = {});
