#pragma once

#include "game/Currencies/Reward.h"

#include <cstdint>

/// Writes amounts of any currency as text.
namespace Amounts {

/// Limits a 64-bit sum to the range of a balance.
int Clamp(std::int64_t number);
/// A plain number, or a time for a booster. Unknown units give an empty text and an error on that log channel.
std::string Format(Reward reward, BoosterUnits boosterUnits, std::string_view logChannel);
/// An amount or a price as plain digits: "12500".
std::string Write(std::int64_t amount);
/// "21 gems", in the player's language.
std::string WriteGems(int gems);
/// The name of the currency in the form that fits the amount: "Card" or "Cards".
std::string NameOf(Reward reward);
/// "15%"
std::string WritePercent(double percent);
/// "-20%"
std::string WriteDiscount(double percent);

}  // namespace Amounts
