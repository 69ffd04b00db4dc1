#pragma once

#include "engine/Core/Task.h"

class Game;

/// The steps of the start that create the managers of premium and epic characters and connect them with the deck.
namespace CharactersStartup {

Task<> BuildEpicCharacters(Game& game);
Task<> FollowSales(Game& game);
/// The chats initialize this manager when they start, because both need each other.
Task<> BuildPremiumCharacters(Game& game);

}  // namespace CharactersStartup
