#pragma once

#include <string>

/// A feature that puts a card of its own into the deck. It isn't told when the card is declined.
struct ISwipesCardManager {
    virtual ~ISwipesCardManager() = default;

    /// The id of the feature's entry in "Settings/SwipeableMechanicsConfig".
    virtual std::string GetSwipesCardManagerId() const = 0;
    /// Called whenever the deck has a place for such a card.
    virtual bool NeedToAddSwipeableCard() = 0;
    /// The card was swiped right: the feature opens its screen. True keeps the card in the deck.
    virtual bool OnSwipeRightAndKeepOrRemoveCard() = 0;
    virtual void SwipeableCardAdded() = 0;
};
