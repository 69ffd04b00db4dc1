/*
 * Counts the characters of a wall that the player hasn't viewed, and follows the events that may
 * change this number, from visits and matches to the player's preferences.
 */
#include "game/Tabs/CharactersTab/Notifiers/ViewedCharacterBadgeNotifier.h"

#include "game/Characters/CharacterInfoDB.h"
#include "game/Game.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Player/Player.h"

ViewedCharacterBadgeNotifier::ViewedCharacterBadgeNotifier(const IViewedCharactersProvider& people,
                                                           ViewedCharactersManager& viewed, Event<>& onVisited)
    : _people(people), _viewed(viewed) {
    Follow(onVisited);
    Follow(viewed.OnViewedCharactersChanged);
    Follow(Game::SwipesManager()->OnAnyCharacterMatched);
    Follow(Game::GameBalance()->Characters()->OnCharactersListChanged);
    Follow(Game::Player()->OnPreferredGenderChanged);
    Follow(Game::Player()->OnLgbtStatusChanged);
}

// A wall without visits adds one: three unseen characters give 4 before the first visit and 3
// after it, and a wall with none still gives 1 until then.
int ViewedCharacterBadgeNotifier::Count() const {
    const auto unseen = std::ranges::count_if(_people.GetCharacters(),
                                              [this](const CharacterInfo* one) { return !_viewed.IsViewed(*one); });
    return static_cast<int>(unseen) + (Visits() == 0 ? 1 : 0);
}
