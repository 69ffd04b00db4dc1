#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// One sector of the daily wheel. A booster is in minutes.
struct WheelOfFortuneRewardConfig {
    CurrencyType type = CurrencyType::Gems;
    int amount = 0;
    float freeSpinDropChance = 0;  ///< from 0 to 1; what all sectors leave below 1 is shared evenly
    float paidSpinDropChance = 0;

    RECORD(WheelOfFortuneRewardConfig, type, amount, freeSpinDropChance, paidSpinDropChance)
};

struct WheelOfFortuneConfig : ConfigBase, IValidation {
    static constexpr std::size_t SectorsOnTheWheel = 8;

    bool isWheelOfFortuneEnabled = false;
    int hoursBeforeFirstShown = 0;
    int swipeableCardDailyShownLimit = 4;
    int swipeableCardSessionShownLimit = 2;
    int freeSpinGeneralDailyLimit = 1;
    int freeSpinSubscriptionDailyLimit = 2;
    int spinPrice = 30;
    int spinDailyLimit = 20;
    int swipesToGemsConversionRate = 3;
    std::vector<WheelOfFortuneRewardConfig> rewards;  ///< in the order of the wheel

    /// Checks that every sector's currency exists in this version of the game.
    bool IsValid() const override;

    RECORD_OF(WheelOfFortuneConfig, ConfigBase, isWheelOfFortuneEnabled, hoursBeforeFirstShown,
              swipeableCardDailyShownLimit, swipeableCardSessionShownLimit, freeSpinGeneralDailyLimit,
              freeSpinSubscriptionDailyLimit, spinPrice, spinDailyLimit, swipesToGemsConversionRate, rewards)
};
