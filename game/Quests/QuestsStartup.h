#pragma once

#include "engine/Core/Task.h"

class Game;

/// The steps of the start that create quests and achievements.
namespace QuestsStartup {

Task<> BuildQuests(Game& game);
/// Runs after the managers to whose events they listen have been created.
Task<> StartQuests(Game& game);
Task<> BuildAchievements(Game& game);

}  // namespace QuestsStartup
