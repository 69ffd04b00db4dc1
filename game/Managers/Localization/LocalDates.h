#pragma once

#include "engine/Core/Date.h"

#include <string>

/// Dates in the player's language. None of them converts the time zone.
namespace LocalDates {

/// "March 2026"
std::string MonthAndYear(Date date);
/// "Mon"
std::string ShortWeekday(Date date);
/// "March 18, 2026", "18 марта 2026 г."
std::string LongDate(Date date);

}  // namespace LocalDates
