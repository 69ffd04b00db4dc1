/*
 * Pins how dates are turned into Unix time, configuration text and timer text, and back. Expected
 * values are literal numbers and strings, so a change in rounding, padding or accepted form shows
 * up here. Seconds and milliseconds follow different rounding rules, and both are covered on each
 * side of the epoch.
 */
#include "engine/Core/Error.h"
#include "game/Extensions/DateExtensions.h"

#include <gtest/gtest.h>

static const Date epoch = Date::FromUnixMilliseconds(0);

TEST(DateExtensions, UnixTimeIsRoundedToTheEvenNeighbour) {
    // Halves go to the even neighbour: 1.5 and 2.5 both become 2, and -0.5 becomes 0. Other
    // fractions go to the nearest number, so -1.4 becomes -1.
    const std::pair<double, std::int64_t> cases[]{{0.4, 0},  {1.5, 2},   {2.5, 2},  {2.6, 3},
                                                  {-0.5, 0}, {-1.5, -2}, {-1.4, -1}};
    for (const auto& [seconds, rounded] : cases)
        EXPECT_EQ(ToUnixTimeSeconds(epoch + TimeSpan::Seconds(seconds)), rounded) << seconds;

    // Milliseconds are cut towards zero instead of rounded: -0.5 gives 0, where rounding down
    // would give -1, and 1.9 gives 1.
    EXPECT_EQ(ToUnixTimeMilliseconds(epoch - TimeSpan::Milliseconds(0.5)), 0);
    EXPECT_EQ(ToUnixTimeMilliseconds(epoch + TimeSpan::Milliseconds(1.9)), 1);
    // One o'clock local time must count as 3600 seconds in whatever zone the test runs, so the
    // clock reading is taken as it is, without a zone offset.
    const Date local = Date::Of(1970, 1, 1, 1, 0, 0, 0, DateKind::Local);
    EXPECT_EQ(ToUnixTimeSeconds(local), 3600);
    EXPECT_EQ(ToUnixTimeMilliseconds(local), 3'600'000);
}

TEST(DateExtensions, UnixTimeStaysWithinTheCalendar) {
    EXPECT_EQ(FromUnixTimeSeconds(86'400), Date::Of(1970, 1, 2));
    EXPECT_EQ(FromUnixTimeSeconds(-1).Kind, DateKind::Utc);
    // The first second of year 1 and the last millisecond of year 9999 are the ends of the range.
    // One step past either end throws.
    EXPECT_EQ(FromUnixTimeSeconds(-62'135'596'800), Date{});
    EXPECT_EQ(UnixMillisecondsToUtcDateTime(253'402'300'799'999).Year(), 9999);
    EXPECT_THROW(FromUnixTimeSeconds(-62'135'596'801), Error);
    EXPECT_THROW(UnixMillisecondsToUtcDateTime(253'402'300'800'000), Error);
    // A value this large would overflow if it were first multiplied into a finer unit; it has to
    // throw and not wrap round to some valid date.
    EXPECT_THROW(FromUnixTimeSeconds(INT64_MAX), Error);
}

TEST(DateExtensions, ConfigurationDatesHaveOneForm) {
    const Date expected = Date::Of(2024, 3, 5, 9, 30);
    // The hour may have one digit or two; the other parts have a fixed width.
    for (const char* text : {"05.03.2024 9:30", "05.03.2024 09:30"}) {
        EXPECT_EQ(TryParseToDate(text), expected) << text;
        EXPECT_EQ(TryParseToDate(text)->Kind, DateKind::None);
    }
    // Besides missing or extra parts, stray spaces and signs are refused, and so are well-formed
    // texts that name no real moment, such as 24:00, 30 February, month 13 or year 0.
    for (const char* text :
         {"", "05.03.2024", "5.03.2024 9:30", "5.03.2024 09:30", "2024-03-05 09:30", "05.03.2024 9:30:00",
          " 05.03.2024 9:30", "05.03.2024 9:30 ", "05.03.2024  9:30", "05.03.2024 9:3", "05.03.2024 +9:30",
          "05.03.2024 24:00", "30.02.2024 9:30", "05.13.2024 9:30", "05.03.0000 9:30"})
        EXPECT_FALSE(TryParseToDate(text)) << text;
    EXPECT_EQ(ToShortDateStringCultureIndependent(expected), "05.03.2024");
    EXPECT_EQ(GetDayDate(Date::Of(2024, 3, 5, 23, 59, 0, 0, DateKind::Utc)), Date::Of(2024, 3, 5));
}

TEST(DateExtensions, TimersCountWholeHoursAndDays) {
    struct Case {
        TimeSpan Span;
        const char *Default, *Short, *Extended, *DaysAndHours;
    };
    // The leading number is a total and does not wrap: 26 hours stay 26 in the first two forms and
    // become 1 d 02 h in the others. Fractions of a second are dropped, so one tick less than an
    // hour still shows 59 : 59. For -90 seconds the leading number is rounded down to -1, while
    // minutes and seconds keep their own sign.
    const Case cases[]{
        {{}, "00 : 00 : 00", "00:00:00", "0 d 00 h 00 m 00 s", "0d 00h"},
        {TimeSpan::Seconds(26 * 3600 + 5 * 60 + 3), "26 : 05 : 03", "26:05:03", "1 d 02 h 05 m 03 s", "1d 02h"},
        {TimeSpan::Hours(100), "100 : 00 : 00", "100:00:00", "4 d 04 h 00 m 00 s", "4d 04h"},
        {TimeSpan{TimeSpan::Hours(1).Ticks - 1}, "00 : 59 : 59", "00:59:59", "0 d 00 h 59 m 59 s", "0d 00h"},
        {TimeSpan{TimeSpan::Days(4000).Ticks - 1}, "95999 : 59 : 59", "95999:59:59", "3999 d 23 h 59 m 59 s",
         "3999d 23h"},
        {TimeSpan::Seconds(-90), "-01 : -01 : -30", "-01:-01:-30", "-1 d 00 h -01 m -30 s", "-1d 00h"},
    };
    for (const Case& one : cases) {
        EXPECT_EQ(ConvertToDefaultTimerText(one.Span), one.Default);
        EXPECT_EQ(ConvertToShortTimerText(one.Span), one.Short);
        EXPECT_EQ(ConvertToExtendedTimerText(one.Span), one.Extended);
        EXPECT_EQ(ConvertToTimerTextWithDaysAndHoursOnly(one.Span), one.DaysAndHours);
    }
}

TEST(DateExtensions, DatesAreRoundedDown) {
    EXPECT_EQ(Trim(Date::Of(2026, 2, 14, 10, 17, 45), TimeSpan::Hours(1)), Date::Of(2026, 2, 14, 10));
    // A day after the epoch is 24 * 60 = 1440 minutes; the 59 seconds do not make another one.
    EXPECT_EQ(TotalMinutes(Date::Of(1970, 1, 2, 0, 0, 59)), 1440);
}
