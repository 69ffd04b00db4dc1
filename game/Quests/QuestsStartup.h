#pragma once

#include "engine/Core/Task.h"

class Game;

/// The steps of the start that bring quests and achievements.
namespace QuestsStartup {

Task<> BuildQuests(Game& game);
/// Once everybody is there to whom they listen.
Task<> StartQuests(Game& game);
Task<> BuildAchievements(Game& game);

}  // namespace QuestsStartup
