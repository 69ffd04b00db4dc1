/*
 * Ties the shared badge count to the wall of premium characters: the base class gets their
 * manager, their viewed list and the event of a visit.
 */
#pragma once

#include "game/Game.h"
#include "game/Managers/People/PremiumCharactersManager.h"
#include "game/Tabs/CharactersTab/CharactersTab.h"
#include "game/Tabs/CharactersTab/Notifiers/ViewedCharacterBadgeNotifier.h"

/// Counts the new characters on the wall of premium characters.
class PremiumBadgeNotifier : public ViewedCharacterBadgeNotifier {
public:
    // Dereferences the manager at once, so CharactersTab creates this only when there is one.
    explicit PremiumBadgeNotifier(CharactersTab& tab)
        : ViewedCharacterBadgeNotifier(*Game::PremiumCharactersManager(),
                                       Game::PremiumCharactersManager()->ViewedCharactersManager(),
                                       tab.OnPremiumCharactersWallTabVisited),
          _charactersTab(tab) {}

private:
    int Visits() const override { return _charactersTab.PremiumCharactersWallTabVisits(); }

    // Owns this notifier, and so is there for as long as Visits may be called.
    const CharactersTab& _charactersTab;
};
