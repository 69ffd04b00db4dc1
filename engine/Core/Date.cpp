/*
 * Converts ticks to and from calendar dates, local time and ISO-like text. Calendar and TicksOf
 * cross over to the calendar of std::chrono, which counts days from 1970, while LocalOffset serves
 * both the conversions between local time and UTC and the offset that is printed. The two Parse
 * methods take a text apart from the front with a Reader and give an empty result for a wrong
 * form, whereas Of and AddMonths throw.
 */
#include "engine/Core/Date.h"

#include "engine/Core/Error.h"

#include <algorithm>
#include <charconv>
#include <chrono>
#include <ctime>
#include <fmt/compile.h>
#include <fmt/format.h>

namespace {

constexpr std::int64_t UnixDays = 719'162;  // from the year 1 to 1970

std::chrono::year_month_day Calendar(std::int64_t ticks) {
    // The division drops the time of day, so AddMonths has to add it again. Tick 0 becomes day
    // -719162, which is 1 January of the year 1.
    return std::chrono::sys_days(std::chrono::days(ticks / TimeSpan::PerDay - UnixDays));
}

std::int64_t TicksOf(std::chrono::year_month_day day) {
    return (std::chrono::sys_days(day).time_since_epoch().count() + UnixDays) * TimeSpan::PerDay;
}

std::int64_t SecondsAhead(std::time_t time) {
    std::tm face{};
    localtime_r(&time, &face);
    // No time zone is further from UTC. A larger offset would come from a manipulated phone.
    return std::clamp<std::int64_t>(face.tm_gmtoff, -12 * 3600, 14 * 3600);
}

/// How far local time is ahead of UTC at a moment that is given in local time or in UTC. Unlike `mktime` it never looks
/// up the time zone again, which would change the meaning of all dates in memory.
std::int64_t LocalOffset(std::int64_t ticks, bool isLocal) {
    const std::time_t time = ticks / TimeSpan::PerSecond - UnixDays * 86'400;
    // The offset depends on the UTC moment, which isn't known yet for a local time. So the local
    // time is first looked up as if it were UTC, and the result leads to the moment that counts:
    // at two hours ahead, 12:00 local gives 2 h, and the second lookup is for 10:00 UTC.
    return SecondsAhead(isLocal ? time - SecondsAhead(time) : time) * TimeSpan::PerSecond;
}

std::string Fraction(std::int64_t ticks) {
    if (ticks % TimeSpan::PerSecond == 0) return "";
    // The leading zeros matter: 50,000 ticks are ".0050000" and end as ".005". The loop below
    // stops before the point, because a remainder other than zero has a digit other than zero.
    std::string digits = fmt::format(".{:07}", ticks % TimeSpan::PerSecond);
    while (digits.back() == '0')
        digits.pop_back();
    return digits;
}

/// Reads numbers and signs from the front of a text.
class Reader {
public:
    explicit Reader(std::string_view text) : _rest(text) {}

    // Takes the sign away only if it is there, so after a false the caller can try another one at
    // the same place.
    bool Sign(char sign) {
        if (!_rest.starts_with(sign)) return false;
        _rest.remove_prefix(1);
        return true;
    }
    // Leaves digits beyond `most` in the text, where the caller's next Sign or AtEnd stumbles over
    // them: a minute of "123" reads 12 and leaves "3".
    bool Number(std::int64_t& number, std::size_t most) {
        std::size_t digits = 0;
        while (digits < _rest.size() && digits < most && _rest[digits] >= '0' && _rest[digits] <= '9')
            ++digits;
        if (digits == 0) return false;
        std::from_chars(_rest.data(), _rest.data() + digits, number);
        _rest.remove_prefix(digits);
        return true;
    }
    /// Digits after the seconds' decimal point, as ticks. Those beyond the seventh are skipped.
    bool Fraction(std::int64_t& ticks) {
        ticks = 0;
        // The first digit is worth 1,000,000 ticks, so ".25" gives 2,000,000 + 500,000. After the
        // seventh digit the unit is 0, and further digits are consumed without adding anything.
        std::int64_t unit = TimeSpan::PerSecond / 10;
        std::size_t digits = 0;
        for (; digits < _rest.size() && _rest[digits] >= '0' && _rest[digits] <= '9'; ++digits, unit /= 10)
            ticks += (_rest[digits] - '0') * unit;
        _rest.remove_prefix(digits);
        return digits > 0;
    }
    bool AtEnd() const { return _rest.empty(); }

private:
    std::string_view _rest;
};

}  // namespace

std::string TimeSpan::ToText() const {
    // The parts of a negative length would each carry their own minus. They are taken from the
    // positive length instead and the sign is written once: minus 90 seconds is "-00:01:30".
    const std::int64_t ticks = Ticks < 0 ? -Ticks : Ticks;
    const TimeSpan length{ticks};
    const std::string days = length.DayPart() ? fmt::format("{}.", length.DayPart()) : "";
    const std::string fraction = ticks % PerSecond ? fmt::format(".{:07}", ticks % PerSecond) : "";
    return fmt::format("{}{}{:02}:{:02}:{:02}{}", Ticks < 0 ? "-" : "", days, length.HourPart(), length.MinutePart(),
                       length.SecondPart(), fraction);
}

std::optional<TimeSpan> TimeSpan::Parse(std::string_view text) {
    Reader reader(text);
    const bool isNegative = reader.Sign('-');
    std::int64_t days = 0, hours = 0, minutes = 0, seconds = 0, fraction = 0;
    // Whether the first number means days or hours shows only at the sign after it. "1.02:00"
    // reads 1 as hours, moves it to the days at the point and then reads 2 hours. Without days,
    // "36:00" gets this far but fails the range check at the end.
    if (!reader.Number(hours, 8)) return {};
    if (reader.Sign('.')) {
        days = hours;
        if (!reader.Number(hours, 2)) return {};
    }
    if (!reader.Sign(':') || !reader.Number(minutes, 2)) return {};
    if (reader.Sign(':') && !reader.Number(seconds, 2)) return {};
    if (reader.Sign('.') && !reader.Fraction(fraction)) return {};
    if (!reader.AtEnd() || hours > 23 || minutes > 59 || seconds > 59) return {};
    const std::int64_t ticks = days * PerDay + (hours * 3600 + minutes * 60 + seconds) * PerSecond + fraction;
    return TimeSpan{isNegative ? -ticks : ticks};
}

Date Date::Of(int year, int month, int day, int hour, int minute, int second, int millisecond, DateKind kind) {
    const std::chrono::year_month_day calendar(std::chrono::year{year},
                                               std::chrono::month(static_cast<unsigned>(month)),
                                               std::chrono::day(static_cast<unsigned>(day)));
    const bool isTime = hour >= 0 && hour < 24 && minute >= 0 && minute < 60 && second >= 0 && second < 60 &&
                        millisecond >= 0 && millisecond < 1000;
    // The calendar type accepts impossible days such as 30 February without complaint until ok()
    // is asked. The years are limited separately, because std::chrono allows negative ones and
    // those beyond four digits.
    if (!calendar.ok() || year < 1 || year > 9999 || !isTime)
        throw Error(fmt::format("there is no {}-{}-{} {}:{}:{}", year, month, day, hour, minute, second));
    return {TicksOf(calendar) + ((hour * 60 + minute) * 60 + second) * TimeSpan::PerSecond +
                millisecond * TimeSpan::PerMillisecond,
            kind};
}

Date Date::FromUnixMilliseconds(std::int64_t milliseconds) {
    return {UnixDays * TimeSpan::PerDay + milliseconds * TimeSpan::PerMillisecond, DateKind::Utc};
}

std::int64_t Date::ToUnixMilliseconds() const {
    // Passes through ToUtc, so a date of unknown kind is taken as local here too. What is finer
    // than a millisecond is cut off.
    return (ToUtc().Ticks - UnixDays * TimeSpan::PerDay) / TimeSpan::PerMillisecond;
}

int Date::Year() const {
    return static_cast<int>(Calendar(Ticks).year());
}
int Date::Month() const {
    return static_cast<int>(static_cast<unsigned>(Calendar(Ticks).month()));
}
int Date::Day() const {
    return static_cast<int>(static_cast<unsigned>(Calendar(Ticks).day()));
}

Date Date::AddMonths(int months) const {
    auto calendar = Calendar(Ticks) + std::chrono::months(months);
    // Adding months leaves the number of the day alone: 31 January plus one month is 31 February,
    // which isn't ok() and becomes the 28th or 29th.
    if (!calendar.ok()) calendar = calendar.year() / calendar.month() / std::chrono::last;
    const int year = static_cast<int>(calendar.year());
    if (year < 1 || year > 9999) throw Error(fmt::format("the year {} is out of reach", year));
    return {TicksOf(calendar) + Ticks % TimeSpan::PerDay, Kind};
}

Date Date::ToUtc() const {
    // Tick 0 changes its kind but isn't shifted, so a default date still equals a default date
    // after a conversion in whatever time zone.
    if (Kind == DateKind::Utc || Ticks == 0) return {Ticks, DateKind::Utc};
    return {Ticks - LocalOffset(Ticks, true), DateKind::Utc};
}

Date Date::ToLocal() const {
    if (Kind == DateKind::Local || Ticks == 0) return {Ticks, DateKind::Local};
    return {Ticks + LocalOffset(Ticks, false), DateKind::Local};
}

static std::string Zone(const Date& date) {
    if (date.Kind == DateKind::None || date.Ticks == 0) return "";
    if (date.Kind == DateKind::Utc) return "Z";
    const std::int64_t minutes = LocalOffset(date.Ticks, true) / (60 * TimeSpan::PerSecond);
    // The sign is kept apart from the hours, since half an hour behind UTC is 0 whole hours and
    // would lose its minus. An offset of -210 minutes gives "-03:30".
    const std::int64_t ahead = minutes < 0 ? -minutes : minutes;
    return fmt::format(FMT_COMPILE("{}{:02}:{:02}"), minutes < 0 ? '-' : '+', ahead / 60, ahead % 60);
}

static std::string Face(const Date& date) {
    const auto day = Calendar(date.Ticks);
    return fmt::format(FMT_COMPILE("{:04}-{:02}-{:02}T{:02}:{:02}:{:02}"), static_cast<int>(day.year()),
                       static_cast<unsigned>(day.month()), static_cast<unsigned>(day.day()), date.Hour(), date.Minute(),
                       date.Second());
}

std::string Date::ToText() const {
    return Face(*this) + Fraction(Ticks) + Zone(*this);
}

std::string Date::ToFullText() const {
    return Face(*this) + fmt::format(".{:07}", Ticks % TimeSpan::PerSecond) + Zone(*this);
}

std::optional<Date> Date::Parse(std::string_view text) {
    Reader reader(text);
    std::int64_t year = 0, month = 0, day = 0, hour = 0, minute = 0, second = 0, fraction = 0;
    if (!reader.Number(year, 4) || !reader.Sign('-') || !reader.Number(month, 2) || !reader.Sign('-') ||
        !reader.Number(day, 2))
        return {};
    // The time may be missing, which means midnight, and so may its seconds.
    if (reader.Sign('T') || reader.Sign(' ')) {
        if (!reader.Number(hour, 2) || !reader.Sign(':') || !reader.Number(minute, 2)) return {};
        if (reader.Sign(':') && !reader.Number(second, 2)) return {};
        if (reader.Sign('.') && !reader.Fraction(fraction)) return {};
    }

    Date date;
    try {
        // Of checks the ranges of all parts; its error becomes an empty result here.
        date = Of(static_cast<int>(year), static_cast<int>(month), static_cast<int>(day), static_cast<int>(hour),
                  static_cast<int>(minute), static_cast<int>(second));
    } catch (const Error&) {
        return {};
    }
    date.Ticks += fraction;
    // Without a zone the date keeps the kind None and isn't converted.
    if (reader.AtEnd()) return date;
    if (reader.Sign('Z')) return reader.AtEnd() ? std::optional(Date{date.Ticks, DateKind::Utc}) : std::nullopt;

    const bool isBehind = reader.Sign('-');
    std::int64_t offsetHours = 0, offsetMinutes = 0;
    if (!isBehind && !reader.Sign('+')) return {};
    if (!reader.Number(offsetHours, 2) || !reader.Sign(':') || !reader.Number(offsetMinutes, 2) || !reader.AtEnd())
        return {};
    const std::int64_t offset = (offsetHours * 60 + offsetMinutes) * 60 * TimeSpan::PerSecond;
    // "10:00+02:00" is 08:00 UTC, so an offset ahead is subtracted and one behind is added. The
    // result is in the device's local time; the offset in the text isn't kept.
    return Date{date.Ticks - (isBehind ? -offset : offset), DateKind::Utc}.ToLocal();
}
