#pragma once

#include "engine/Motion/Tween.h"
#include "game/Currencies/CurrencyCounterManager.h"

/// The counters of a currency with whole amounts. The number can count up or down to a new value.
class IntegerCurrencyCounterManager : public CurrencyCounterManager {
public:
    using CurrencyCounterManager::CurrencyCounterManager;

    bool DisplayValueAnimationInProgress() const { return _counting && !_counting->IsOver(); }

protected:
    std::string LogChannel() const override;
    void ShowAmount(bool animateCounterValue, std::function<void()> onCompleted) override;

private:
    void SetIntegerDisplayValue(int value);

    int _integerDisplayValue = 0;
    TweenRef _counting;
};
