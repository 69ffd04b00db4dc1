#pragma once

#include "engine/Core/Date.h"

#include <string>

/// Dates in the player's language. All go by the date's own face.
namespace LocalDates {

/// "March 2026"
std::string MonthAndYear(Date date);
/// "Mon"
std::string ShortWeekday(Date date);
/// "3/18/26", "18.03.2026"
std::string ShortDate(Date date);

}  // namespace LocalDates
