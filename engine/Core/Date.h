#pragma once

#include <compare>
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

/// A length of time in steps of 100 nanoseconds.
struct TimeSpan {
    std::int64_t Ticks = 0;

    static constexpr std::int64_t PerMillisecond = 10'000;
    static constexpr std::int64_t PerSecond = 1000 * PerMillisecond;
    static constexpr std::int64_t PerDay = 86'400 * PerSecond;

    static constexpr TimeSpan Days(double n) { return Of(n, PerDay); }
    static constexpr TimeSpan Hours(double n) { return Of(n, 3600 * PerSecond); }
    static constexpr TimeSpan Minutes(double n) { return Of(n, 60 * PerSecond); }
    static constexpr TimeSpan Seconds(double n) { return Of(n, PerSecond); }
    static constexpr TimeSpan Milliseconds(double n) { return Of(n, PerMillisecond); }

    constexpr double TotalDays() const { return static_cast<double>(Ticks) / PerDay; }
    constexpr double TotalHours() const { return static_cast<double>(Ticks) / (3600. * PerSecond); }
    constexpr double TotalMinutes() const { return static_cast<double>(Ticks) / (60. * PerSecond); }
    constexpr double TotalSeconds() const { return static_cast<double>(Ticks) / PerSecond; }
    /// The parts as a clock shows them; negative for a negative length.
    constexpr int DayPart() const { return static_cast<int>(Ticks / PerDay); }
    constexpr int HourPart() const { return static_cast<int>(Ticks / (3600 * PerSecond) % 24); }
    constexpr int MinutePart() const { return static_cast<int>(Ticks / (60 * PerSecond) % 60); }
    constexpr int SecondPart() const { return static_cast<int>(Ticks / PerSecond % 60); }

    friend constexpr TimeSpan operator+(TimeSpan a, TimeSpan b) { return {a.Ticks + b.Ticks}; }
    friend constexpr TimeSpan operator-(TimeSpan a, TimeSpan b) { return {a.Ticks - b.Ticks}; }
    friend constexpr auto operator<=>(TimeSpan, TimeSpan) = default;

    /// "[-][d.]hh:mm:ss[.fffffff]"
    std::string ToText() const;
    static std::optional<TimeSpan> Parse(std::string_view text);

private:
    static constexpr TimeSpan Of(double n, std::int64_t unit) {
        return {static_cast<std::int64_t>(n * static_cast<double>(unit) + (n < 0 ? -0.5 : 0.5))};
    }
};

enum class DateKind { None, Utc, Local };

/// A moment: steps of 100 nanoseconds since the first day of the year 1, in local time or in UTC. Comparing and
/// subtracting ignore that difference. A default date is the very first one.
struct Date {
    std::int64_t Ticks = 0;
    DateKind Kind = DateKind::None;

    /// Throws when there is no such day.
    static Date Of(int year, int month, int day, int hour = 0, int minute = 0, int second = 0, int millisecond = 0,
                   DateKind kind = DateKind::None);
    static Date FromUnixMilliseconds(std::int64_t milliseconds);
    std::int64_t ToUnixMilliseconds() const;

    int Year() const;
    int Month() const;
    int Day() const;
    int Hour() const { return static_cast<int>(Ticks / (3600 * TimeSpan::PerSecond) % 24); }
    int Minute() const { return static_cast<int>(Ticks / (60 * TimeSpan::PerSecond) % 60); }
    int Second() const { return static_cast<int>(Ticks / TimeSpan::PerSecond % 60); }
    /// 0 is Sunday.
    int DayOfWeek() const { return static_cast<int>((Ticks / TimeSpan::PerDay + 1) % 7); }
    Date Midnight() const { return {Ticks - Ticks % TimeSpan::PerDay, Kind}; }
    TimeSpan TimeOfDay() const { return {Ticks % TimeSpan::PerDay}; }

    /// The same day of another month; its last one where that month is shorter.
    Date AddMonths(int months) const;
    Date AddYears(int years) const { return AddMonths(12 * years); }
    /// A date of unknown kind counts as local in `ToUtc`, and as UTC in `ToLocal`.
    Date ToUtc() const;
    Date ToLocal() const;

    /// ISO 8601 with "Z", an offset or nothing, and only the fractions that are needed.
    std::string ToText() const;
    /// The same, always with seven digits after the seconds' decimal point.
    std::string ToFullText() const;
    static std::optional<Date> Parse(std::string_view text);

    friend constexpr Date operator+(Date date, TimeSpan span) { return {date.Ticks + span.Ticks, date.Kind}; }
    friend constexpr Date operator-(Date date, TimeSpan span) { return {date.Ticks - span.Ticks, date.Kind}; }
    friend constexpr TimeSpan operator-(Date a, Date b) { return {a.Ticks - b.Ticks}; }
    friend constexpr bool operator==(Date a, Date b) { return a.Ticks == b.Ticks; }
    friend constexpr auto operator<=>(Date a, Date b) { return a.Ticks <=> b.Ticks; }
};
