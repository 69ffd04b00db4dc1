#pragma once

#include "engine/Core/Task.h"

class Game;

/// The steps of the start that create the managers of gems, gifts and counters.
namespace EconomyStartup {

Task<> BuildRewardController(Game& game);
Task<> BuildBoosterManager(Game& game);
Task<> BuildCurrenciesManager(Game& game);
/// Fills the counters with the current balances.
Task<> InitCounters(Game& game);

}  // namespace EconomyStartup
