#pragma once

#include "engine/Core/Event.h"

#include <string>

class AnalyticsController;
class IStorage;
struct SwipesCurrencyData;

/// The player's balance of swipes. Each buys one card when the deck is empty.
class SwipesCurrencyManager : public Referable {
public:
    SwipesCurrencyManager(IStorage& storage, AnalyticsController& analytics);

    int SwipesCount() const;
    /// An empty source sends no analytics event.
    void AddSwipes(int amount, const std::string& source);
    /// False when the balance is too low.
    bool TrySpendSwipes(int amount, const std::string& source);

    Event<> OnSwipesCurrencyAmountChanged;

private:
    AnalyticsController& _analytics;
    std::shared_ptr<SwipesCurrencyData> _data;
};
