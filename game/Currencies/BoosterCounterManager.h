#pragma once

#include "game/Currencies/CurrencyCounterManager.h"

/// The counters of the booster. They show the time left.
class BoosterCounterManager : public CurrencyCounterManager {
public:
    using CurrencyCounterManager::CurrencyCounterManager;

protected:
    std::string LogChannel() const override { return "Booster counter"; }
    void ShowAmount(bool animateCounterValue, std::function<void()> onCompleted) override;
};
