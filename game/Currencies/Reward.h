#pragma once

#include "game/Currencies/CurrencyType.h"

#include <string>

/// What the amount of a booster counts. It is no part of a reward: whoever grants, shows or flies one says it.
enum class BoosterUnits { Minutes = 0, Hours = 1 };
DESCRIBE_ENUM(BoosterUnits, Minutes, Hours)

/// An amount of one currency; also what configurations pay.
struct Reward {
    CurrencyType currency = CurrencyType::Gems;
    int amount = 0;

    Reward() = default;
    Reward(CurrencyType currency, int amount) : currency(currency), amount(amount) {}
    friend bool operator==(const Reward&, const Reward&) = default;

    /// Who has bought unlimited swipes gets gems in place of swipes.
    Reward ConvertIfNeeded() const;
    Reward ConvertIfNeeded(int swipesToGemsConversionRate) const;
    /// "1500", or "1h 30m" of a booster.
    std::string GetFormattedReward(BoosterUnits boosterUnits = BoosterUnits::Minutes) const;
    /// As JSON.
    std::string ToString() const;

    RECORD(Reward, currency, amount)
};
