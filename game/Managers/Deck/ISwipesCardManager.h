#pragma once

#include <string>

/// A feature that puts a card of its own into the deck. It never hears of a "no".
struct ISwipesCardManager {
    virtual ~ISwipesCardManager() = default;

    /// That of its entry in "Settings/SwipeableMechanicsConfig".
    virtual std::string GetSwipesCardManagerId() const = 0;
    /// Asked whenever the deck has room for such a card.
    virtual bool NeedToAddSwipeableCard() = 0;
    /// The player said yes, and the feature opens its screen. True keeps the card in the deck.
    virtual bool OnSwipeRightAndKeepOrRemoveCard() = 0;
    virtual void SwipeableCardAdded() = 0;
};
