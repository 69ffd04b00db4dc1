#include "game/Currencies/SwipesCurrencyCounterManager.h"

#include "game/Currencies/RewardExtensions.h"
#include "game/Game.h"

bool SwipesCurrencyCounterManager::DisplayValueIsInfinity() const {
    return RewardExtensions::AreSwipesUnlimited();
}

void SwipesCurrencyCounterManager::ShowAmount(bool animateCounterValue, std::function<void()> onCompleted) {
    // SWIPES-UNLIMITED
    IntegerCurrencyCounterManager::ShowAmount(animateCounterValue, std::move(onCompleted));
}
