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

}  // namespace Amounts
