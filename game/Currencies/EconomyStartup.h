#pragma once

#include "engine/Core/Task.h"

class Game;

/// The steps of the start that build the managers of gems, gifts and counters.
namespace EconomyStartup {

Task<> BuildRewardController(Game& game);
Task<> BuildBoosterManager(Game& game);
Task<> BuildCurrenciesManager(Game& game);
/// From here on the counters say the truth.
Task<> InitCounters(Game& game);

}  // namespace EconomyStartup
