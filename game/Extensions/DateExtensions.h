#pragma once

#include "engine/Core/Date.h"

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

/// Seconds and milliseconds since 1970. Whose clock a date was read from makes no difference here: its face is taken
/// for UTC. Raise an error for a moment outside the years 1 to 9999.
Date FromUnixTimeSeconds(std::int64_t unixTime);
Date UnixMillisecondsToUtcDateTime(std::int64_t unixTimeMilliseconds);
/// Rounded; a half goes to the even neighbour.
std::int64_t ToUnixTimeSeconds(Date date);
std::int64_t ToUnixTimeMilliseconds(Date date);

/// "05.03.2024"
std::string ToShortDateStringCultureIndependent(Date date);
/// The dates of configurations, "05.03.2024 9:30", and nothing else. By nobody's clock.
std::optional<Date> TryParseToDate(std::string_view text);
/// What the clock shows, by nobody's clock: saved, it stays the same in whichever time zone the phone wakes up.
Date WithoutZone(Date date);
/// When the day began, by nobody's clock.
Date GetDayDate(Date date);
/// Whether the player's date has gone on since that day, which was saved without a zone. Right round the world it can
/// go back by two days, and they don't come twice; a day further ahead was a mistake, and keeps nobody waiting.
bool IsDayOver(Date day, Date now);

/// Of the month in which it lies.
int DaysInMonth(Date date);
/// Whole minutes since 1970, by the date's own face.
std::int64_t TotalMinutes(Date date);
/// Cut down to a multiple of the step: 10:17:45 and an hour give 10:00:00.
Date Trim(Date date, TimeSpan step);

/// "26 : 05 : 03", with all hours in the first number.
std::string ConvertToDefaultTimerText(TimeSpan span);
/// "26:05:03"
std::string ConvertToShortTimerText(TimeSpan span);
/// "1 d 02 h 05 m 03 s"
std::string ConvertToExtendedTimerText(TimeSpan span);
/// "1d 02h"
std::string ConvertToTimerTextWithDaysAndHoursOnly(TimeSpan span);
