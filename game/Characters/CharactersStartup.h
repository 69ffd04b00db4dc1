#pragma once

#include "engine/Core/Task.h"

class Game;

/// The steps of the start that make the managers of people who are bought, and let the deck hear of them.
namespace CharactersStartup {

Task<> BuildEpicCharacters(Game& game);
Task<> FollowSales(Game& game);
/// The chats ask it while they start, and it asks them when it does.
Task<> BuildPremiumCharacters(Game& game);
Task<> StartPremiumCharacters(Game& game);

}  // namespace CharactersStartup
