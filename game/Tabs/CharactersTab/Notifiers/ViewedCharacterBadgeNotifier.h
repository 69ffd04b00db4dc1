#pragma once

#include "game/Managers/ViewedCharacters/ViewedCharactersManager.h"
#include "game/Tabs/StoreTab/StoreBadgeNotifiers/IBadgeNotifier.h"

/// Counts the characters on a wall that the player hasn't seen, and one more until the wall has been visited.
class ViewedCharacterBadgeNotifier : public IBadgeNotifier {
public:
    int Count() const override;

protected:
    ViewedCharacterBadgeNotifier(const IViewedCharactersProvider& people, ViewedCharactersManager& viewed,
                                 Event<>& onVisited);
    virtual int Visits() const = 0;

private:
    template <class... Args>
    void Follow(Event<Args...>& event) {
        event.Add(this, [this](Args...) { OnChange(); });
    }

    const IViewedCharactersProvider& _people;
    const ViewedCharactersManager& _viewed;
};
