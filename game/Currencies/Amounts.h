#pragma once

#include "game/Currencies/Reward.h"

#include <cstdint>

/// Counting and writing amounts of any currency.
namespace Amounts {

/// Sums are made in 64 bits; a balance stops at its limit.
int Clamp(std::int64_t number);
/// A plain number, or a booster's time. Units that don't exist give no text, and a line on that channel.
std::string Format(Reward reward, BoosterUnits boosterUnits, std::string_view logChannel);
/// "12 500" with a thin space, as people read it. What is no plain number stays as it is.
std::string GroupDigits(std::string text);
/// Every amount and every price in gems that the player reads: "12 500".
std::string Write(std::int64_t amount);
/// "21 gems", in the player's language.
std::string WriteGems(int gems);
/// The currency's name beside such an amount of it: "Card" or "Cards".
std::string NameOf(Reward reward);
/// "15%"
std::string WritePercent(double percent);
/// "-20%"
std::string WriteDiscount(double percent);

}  // namespace Amounts
