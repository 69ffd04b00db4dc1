#pragma once

#include "engine/Core/Date.h"

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

/// These functions convert to and from seconds and milliseconds since 1970. The time zone of a date is ignored: its
/// fields are taken as UTC. They raise an error for a date outside the years 1 to 9999.
Date FromUnixTimeSeconds(std::int64_t unixTime);
Date UnixMillisecondsToUtcDateTime(std::int64_t unixTimeMilliseconds);
/// Rounded; halves go to the even neighbour.
std::int64_t ToUnixTimeSeconds(Date date);
std::int64_t ToUnixTimeMilliseconds(Date date);

/// "05.03.2024"
std::string ToShortDateStringCultureIndependent(Date date);
/// Parses dates of configurations, "05.03.2024 9:30", without a time zone. Other formats are refused.
std::optional<Date> TryParseToDate(std::string_view text);
/// The same date and time without a time zone. Saved like this, it doesn't change when the phone's time zone does.
Date WithoutZone(Date date);
/// The start of the day, without a time zone.
Date GetDayDate(Date date);
/// Whether the player's local date is later than the saved day. After a change of the time zone the date can go back by
/// up to two days, which is no new day. A day further ahead was saved by mistake and counts as over.
bool IsDayOver(Date day, Date now);

/// The length of the month of this date.
int DaysInMonth(Date date);
/// Whole minutes since 1970, ignoring the time zone.
std::int64_t TotalMinutes(Date date);
/// Rounded down to a multiple of the step: 10:17:45 and an hour give 10:00:00.
Date Trim(Date date, TimeSpan step);

/// "26 : 05 : 03", with all hours in the first number.
std::string ConvertToDefaultTimerText(TimeSpan span);
/// "26:05:03"
std::string ConvertToShortTimerText(TimeSpan span);
/// "1 d 02 h 05 m 03 s"
std::string ConvertToExtendedTimerText(TimeSpan span);
/// "1d 02h"
std::string ConvertToTimerTextWithDaysAndHoursOnly(TimeSpan span);
