#pragma once

#include "engine/Core/Event.h"

#include <string>

class AnalyticsController;
class IStorage;
struct SwipesCurrencyData;

/// The swipes that the player has saved up: each buys one card when the deck is empty.
class SwipesCurrencyManager : public Referable {
public:
    SwipesCurrencyManager(IStorage& storage, AnalyticsController& analytics);

    int SwipesCount() const;
    /// Without a source, analytics doesn't hear of it.
    void AddSwipes(int amount, const std::string& source);
    /// False when there are too few.
    bool TrySpendSwipes(int amount, const std::string& source);

    Event<> OnSwipesCurrencyAmountChanged;

private:
    AnalyticsController& _analytics;
    std::shared_ptr<SwipesCurrencyData> _data;
};
