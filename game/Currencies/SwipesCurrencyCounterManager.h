#pragma once

#include "game/Currencies/IntegerCurrencyCounterManager.h"

/// The counters of the swipes. They show an infinity sign once swipes are unlimited.
class SwipesCurrencyCounterManager : public IntegerCurrencyCounterManager {
public:
    using IntegerCurrencyCounterManager::IntegerCurrencyCounterManager;

    bool DisplayValueIsInfinity() const override;

protected:
    std::string LogChannel() const override { return "SwipesCurrencyCounterManager_Swipes"; }
    void ShowAmount(bool animateCounterValue, std::function<void()> onCompleted) override;

private:
    bool _isSubscribed = false;
};
