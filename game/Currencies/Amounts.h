#pragma once

#include "game/Currencies/Reward.h"

#include <cstdint>

/// Counting and writing amounts of any currency.
namespace Amounts {

/// A sum that was made in 64 bits, as a balance: one that is too large stops at the limit.
int Clamp(std::int64_t number);
/// A plain number, or a booster's time. For units that don't exist there is no text, but an error on that log channel.
std::string Format(Reward reward, BoosterUnits boosterUnits, std::string_view logChannel);
/// Any amount and any price in gems that the player reads: "12500".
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
