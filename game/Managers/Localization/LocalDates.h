#pragma once

#include "engine/Core/Date.h"

#include <string>

/// Dates in the player's language. None of them converts the time zone.
namespace LocalDates {

/// "MARCH 2026"
std::string MonthAndYear(Date date);
/// "Mon"
std::string ShortWeekday(Date date);
/// "3/18/2026", "18.03.2026"
std::string ShortDate(Date date);

}  // namespace LocalDates
