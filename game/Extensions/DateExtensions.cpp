/*
 * Converts dates by integer arithmetic on ticks, mostly as a distance from 1970, and turns time
 * spans into timer texts. Numbers of seconds or milliseconds share one function that checks their
 * range before it multiplies. FloorDivide serves both the rounding of seconds and the largest unit
 * of the timers. Parsing first checks the shape of the text and then leaves it to Date to refuse
 * impossible days.
 */
#include "game/Extensions/DateExtensions.h"

#include "engine/Core/Error.h"

#include <charconv>
#include <fmt/format.h>

static const Date Epoch = Date::FromUnixMilliseconds(0);
static const Date LastMoment{Date::Of(9999, 12, 31).Ticks + TimeSpan::PerDay - 1};

static Date FromUnixTime(std::int64_t count, std::int64_t unit) {
    // The check divides the limits instead of multiplying the count, so a huge count can't
    // overflow before it is refused. Tick 0 is the start of the year 1, which makes -Epoch.Ticks
    // the lowest distance allowed.
    if (count < -Epoch.Ticks / unit || count > (LastMoment - Epoch).Ticks / unit)
        throw Error(fmt::format("{} is no moment between the years 1 and 9999", count));
    return Epoch + TimeSpan{count * unit};
}

Date FromUnixTimeSeconds(std::int64_t unixTime) {
    return FromUnixTime(unixTime, TimeSpan::PerSecond);
}

Date UnixMillisecondsToUtcDateTime(std::int64_t unixTimeMilliseconds) {
    return FromUnixTime(unixTimeMilliseconds, TimeSpan::PerMillisecond);
}

/// The quotient, rounded down.
static std::int64_t FloorDivide(std::int64_t number, std::int64_t by) {
    // C++ division cuts towards zero, so a negative remainder means that the quotient is one too
    // high: -1 / 60 gives 0 and is corrected to -1. The divisor must be positive.
    return number / by - (number % by < 0 ? 1 : 0);
}

std::int64_t ToUnixTimeSeconds(Date date) {
    const std::int64_t ticks = (date - Epoch).Ticks;
    const std::int64_t seconds = FloorDivide(ticks, TimeSpan::PerSecond);
    // Comparing the doubled remainder with a full second avoids fractions. 2.5 seconds stay 2 and
    // 3.5 become 4; -0.5 is first floored to -1, leaves half a second and goes up to 0.
    const std::int64_t twice = 2 * (ticks - seconds * TimeSpan::PerSecond);
    const bool isUp = twice > TimeSpan::PerSecond || (twice == TimeSpan::PerSecond && seconds % 2 != 0);
    return seconds + (isUp ? 1 : 0);
}

std::int64_t ToUnixTimeMilliseconds(Date date) {
    return (date - Epoch).Ticks / TimeSpan::PerMillisecond;
}

std::string ToShortDateStringCultureIndependent(Date date) {
    return fmt::format("{:02}.{:02}.{:04}", date.Day(), date.Month(), date.Year());
}

std::optional<Date> TryParseToDate(std::string_view text) {
    static constexpr std::string_view pattern = "00.00.0000 00:00";
    static constexpr std::size_t hour = 11;
    std::string full(text);
    // A text that is one character short may have an hour of one digit: "05.03.2024 9:30" becomes
    // "05.03.2024 09:30". If another part is the short one, the comparison with the pattern fails.
    if (full.size() == pattern.size() - 1) full.insert(hour, "0");
    if (full.size() != pattern.size()) return std::nullopt;
    for (std::size_t i = 0; i < full.size(); ++i) {
        const bool isDigit = full[i] >= '0' && full[i] <= '9';
        // A 0 in the pattern stands for any digit, other characters for themselves. After this
        // loop `number` reads nothing but digits, so it needs no error check.
        if (pattern[i] == '0' ? !isDigit : full[i] != pattern[i]) return std::nullopt;
    }

    const auto number = [&](std::size_t at, std::size_t digits) {
        int value = 0;
        std::from_chars(full.data() + at, full.data() + at + digits, value);
        return value;
    };
    try {
        return Date::Of(number(6, 4), number(3, 2), number(0, 2), number(hour, 2), number(14, 2));
    } catch (const Error&) {
        return std::nullopt;  // a date that doesn't exist, such as the 30th of February
    }
}

Date WithoutZone(Date date) {
    return {date.Ticks, DateKind::None};
}

Date GetDayDate(Date date) {
    return WithoutZone(date.Midnight());
}

bool IsDayOver(Date day, Date now) {
    const TimeSpan ahead = day.Midnight() - now.Midnight();
    // If today is the 10th, the saved days 10, 11 and 12 aren't over, but the 9th and the 13th
    // are.
    return ahead < TimeSpan() || ahead > TimeSpan::Days(2);
}

std::int64_t TotalMinutes(Date date) {
    return (date.Ticks - Date::Of(1970, 1, 1).Ticks) / (60 * TimeSpan::PerSecond);
}

Date Trim(Date date, TimeSpan step) {
    // The step must not be zero, because the remainder divides by it.
    return {date.Ticks - date.Ticks % step.Ticks, date.Kind};
}

/// At least two digits, plus the sign.
static std::string TwoDigits(std::int64_t number) {
    // The width includes the sign, so -5 needs a width of 3 to become "-05".
    return fmt::format("{:0{}}", number, number < 0 ? 3 : 2);
}

static std::string JoinClock(TimeSpan span, std::string_view colon) {
    const std::int64_t hours = FloorDivide(span.Ticks, TimeSpan::Hours(1).Ticks);
    return TwoDigits(hours).append(colon) + TwoDigits(span.MinutePart()).append(colon) + TwoDigits(span.SecondPart());
}

std::string ConvertToDefaultTimerText(TimeSpan span) {
    return JoinClock(span, " : ");
}

std::string ConvertToShortTimerText(TimeSpan span) {
    return JoinClock(span, ":");
}

std::string ConvertToExtendedTimerText(TimeSpan span) {
    return fmt::format("{} d {} h {} m {} s", FloorDivide(span.Ticks, TimeSpan::PerDay), TwoDigits(span.HourPart()),
                       TwoDigits(span.MinutePart()), TwoDigits(span.SecondPart()));
}

std::string ConvertToTimerTextWithDaysAndHoursOnly(TimeSpan span) {
    return fmt::format("{}d {}h", FloorDivide(span.Ticks, TimeSpan::PerDay), TwoDigits(span.HourPart()));
}

int DaysInMonth(Date date) {
    const Date first = Date::Of(date.Year(), date.Month(), 1);
    // Measured up to the first of the next month, so leap years need no case of their own:
    // February 2024 gives 29.
    return (first.AddMonths(1) - first).DayPart();
}
