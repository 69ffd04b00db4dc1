#include "game/Currencies/SwipesCurrencyCounterManager.h"

#include "game/Currencies/RewardExtensions.h"
#include "game/Game.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"

bool SwipesCurrencyCounterManager::DisplayValueIsInfinity() const {
    return RewardExtensions::AreSwipesUnlimited();
}

void SwipesCurrencyCounterManager::ShowAmount(bool animateCounterValue, std::function<void()> onCompleted) {
    // The amount doesn't change then, but the counters have to show the infinity sign.
    if (Game::UnlimitedSwipesManager() && !std::exchange(_isSubscribed, true))
        Game::UnlimitedSwipesManager()->onUnlimitedSwipesPurchased.Add(this, [this] { OnDisplayValueChanged(); });
    IntegerCurrencyCounterManager::ShowAmount(animateCounterValue, std::move(onCompleted));
}
