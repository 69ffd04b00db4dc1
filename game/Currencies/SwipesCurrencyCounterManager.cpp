#include "game/Currencies/SwipesCurrencyCounterManager.h"

#include "game/Currencies/RewardExtensions.h"
#include "game/Game.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"

bool SwipesCurrencyCounterManager::DisplayValueIsInfinity() const {
    return RewardExtensions::AreSwipesUnlimited();
}

void SwipesCurrencyCounterManager::ShowAmount(bool animateCounterValue, std::function<void()> onCompleted) {
    // The number stays as it is, and the views have to look all the same.
    if (Game::UnlimitedSwipesManager() && !std::exchange(_isSubscribed, true))
        Game::UnlimitedSwipesManager()->onUnlimitedSwipesPurchased.Add(this, [this] { OnDisplayValueChanged(); });
    IntegerCurrencyCounterManager::ShowAmount(animateCounterValue, std::move(onCompleted));
}
