#pragma once

#include "game/Currencies/CurrencyType.h"

#include <string>

/// The unit of a booster's amount. It isn't part of the reward: the caller that grants or shows the reward passes it.
enum class BoosterUnits { Minutes = 0, Hours = 1 };
DESCRIBE_ENUM(BoosterUnits, Minutes, Hours)

/// An amount of one currency, as configurations list it.
struct Reward {
    CurrencyType currency = CurrencyType::Gems;
    int amount = 0;

    Reward() = default;
    Reward(CurrencyType currency, int amount) : currency(currency), amount(amount) {}
    friend bool operator==(const Reward&, const Reward&) = default;

    /// Swipes become gems for players who have bought unlimited swipes.
    Reward ConvertIfNeeded() const;
    Reward ConvertIfNeeded(int swipesToGemsConversionRate) const;
    /// "1500", or "1h 30m" for a booster.
    std::string GetFormattedReward(BoosterUnits boosterUnits = BoosterUnits::Minutes) const;
    /// As JSON.
    std::string ToString() const;

    RECORD(Reward, currency, amount)
};
