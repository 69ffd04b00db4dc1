/*
 * Keeps the balance of swipes between 0 and the largest int. Both methods change the stored record
 * in place, without saving it, and then raise the change event.
 */
#include "game/Managers/Deck/SwipesCurrencyManager.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Storage/IStorage.h"

#include <limits>

struct SwipesCurrencyData {
    int swipesAmount = 0;

    RECORD(SwipesCurrencyData, swipesAmount)
    SAVE_ITEM("SwipesCurrencyData")
};

SwipesCurrencyManager::SwipesCurrencyManager(IStorage& storage, AnalyticsController& analytics)
    : _analytics(analytics), _data(storage.GetOrNew<SwipesCurrencyData>()) {
    // A negative saved balance would make the subtraction in AddSwipes overflow.
    _data->swipesAmount = std::max(_data->swipesAmount, 0);
}

int SwipesCurrencyManager::SwipesCount() const {
    return _data->swipesAmount;
}

void SwipesCurrencyManager::AddSwipes(int amount, const std::string& source) {
    if (amount <= 0) return;
    // Adds no more than still fits: at 5 below the limit, a gift of 10 adds 5.
    _data->swipesAmount += std::min(amount, std::numeric_limits<int>::max() - _data->swipesAmount);
    if (!source.empty()) _analytics.SendEvent("swipes_get", {{"source", source}, {"amount", amount}});
    OnSwipesCurrencyAmountChanged();
}

bool SwipesCurrencyManager::TrySpendSwipes(int amount, const std::string& source) {
    // A negative amount is refused, since subtracting it would raise the balance.
    if (amount < 0 || amount > _data->swipesAmount) return false;
    _data->swipesAmount -= amount;
    _analytics.SendEvent("swipe_spent", {{"source", source}, {"amount", amount}});
    Game::CountersManager()->UpdateDisplayValue(CurrencyType::Swipes, true);
    OnSwipesCurrencyAmountChanged();
    return true;
}
