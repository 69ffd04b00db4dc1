/*
 * Ties the shared badge count to the wall of epic and ultimate characters, by giving the base
 * class that wall's characters, viewed list and visit event.
 */
#pragma once

#include "game/Game.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Tabs/CharactersTab/CharactersTab.h"
#include "game/Tabs/CharactersTab/Notifiers/ViewedCharacterBadgeNotifier.h"

/// Counts the new characters on the wall of epic and ultimate characters.
class EpicBadgeNotifier : public ViewedCharacterBadgeNotifier {
public:
    // The manager must exist; CharactersTab checks this before it creates the notifier.
    explicit EpicBadgeNotifier(CharactersTab& tab)
        : ViewedCharacterBadgeNotifier(*Game::EpicCharactersManager(),
                                       Game::EpicCharactersManager()->ViewedCharactersManager(),
                                       tab.OnEpicCharactersWallTabVisited),
          _charactersTab(tab) {}

private:
    int Visits() const override { return _charactersTab.EpicCharactersWallTabVisits(); }

    // A plain reference is enough, as the tab owns this notifier.
    const CharactersTab& _charactersTab;
};
