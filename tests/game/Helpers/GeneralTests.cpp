/*
 * Tests helpers for random numbers, discounts, countdown texts, dates, wrapped and rounded numbers
 * and scroll positions. They are called directly with fixed values, except for the localised
 * countdowns, which need a Game with a LocalizationManager handed out.
 */
#include "engine/Core/Error.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/Helpers/AdditionalMath.h"
#include "game/Helpers/General.h"
#include "game/Helpers/Geometry.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "tests/game/Managers/RemoteConfig/StudioTest.h"

#include <gtest/gtest.h>

TEST(GeneralTest, AnEmptyRangeGivesItsMinimum) {
    EXPECT_EQ(General::GetRandomInt(4, 4), 4);
    // The upper bound is exclusive, so 4 to 5 leaves only 4.
    EXPECT_EQ(General::GetRandomInt(4, 5), 4);
}

TEST(GeneralTest, DiscountsAreAsExactAsFractions) {
    for (int percent = 1; percent < 100; ++percent) {
        for (int value = 1; value <= 3000; ++value) {
            const int hundredths = value * (100 - percent);
            for (const int step : {1, 5, 10}) {
                // Integers give the exact result to compare with. For 47 at 10 % off, hundredths
                // is 4230: step 1 rounds down to 42, step 5 rounds up to 45, and step 10 gives 50,
                // which the min below caps at the old price of 47.
                const int expected = step == 1 ? hundredths / 100 : (hundredths + 100 * step - 1) / (100 * step) * step;
                const auto [shown, price] =
                    General::GetDiscount(static_cast<float>(percent) / 100, value, static_cast<float>(step));
                ASSERT_EQ(price, std::min(expected, value)) << percent << " % off " << value << ", step " << step;
                ASSERT_EQ(shown, percent);
            }
        }
    }
    EXPECT_EQ(General::GetDiscount(0, 47).Value, 47);
    EXPECT_EQ(General::GetDiscount(-0.1F, 47).Value, 47);
}

TEST(GeneralTest, CountdownsLeaveOutLeadingZeros) {
    // least and most bound the number of units written, hasZeros pads them to two digits, and
    // showsZeros = false drops units that are zero.
    const auto write = [](double seconds, int least = 1, int most = 4, bool hasZeros = false, bool showsZeros = true) {
        return General::GetLocalizedTimer(TimeSpan::Seconds(seconds), {"d", "h", "m", "s"}, least, most, hasZeros,
                                          showsZeros);
    };
    constexpr int minute = 60, hour = 3600, day = 86400;
    EXPECT_EQ(write(day + 5 * minute + 3), "1d 0h 5m 3s");
    EXPECT_EQ(write(5 * minute + 3), "5m 3s");
    EXPECT_EQ(write(0), "0s");
    EXPECT_EQ(write(42, 2, 2), "0m 42s");
    EXPECT_EQ(write(26 * hour, 2, 2), "1d 2h");
    EXPECT_EQ(write(2 * hour, 1, 2, false, false), "2h ");
    EXPECT_EQ(write(3 * minute + 7, 1, 4, true), "03m 07s");
    // Just under an hour is cut and not rounded, or it would read as a full hour.
    EXPECT_EQ(write(hour - 1e-7), "59m 59s");
}

TEST_F(StudioTest, CountdownsSpeakThePlayersLanguage) {
    // Makes OnDestroy public, so that the test can call it at its end.
    struct : Game {
        using Game::OnDestroy;
    } game;
    AnalyticsController analytics;
    LocalizationManager texts(analytics);
    game.HandOut(texts);
    const TimeSpan left = TimeSpan::Minutes(61);
    AppPlayerPrefs::SetString("localization.txt", "EN");
    // Short mode puts a no-break space before the unit, time_format an ordinary one. The latter
    // doesn't split off days here: 30 hours stay 30 h.
    EXPECT_EQ(General::GetLocalizedTimer(left, TimerMode::Short, 1, 2), "1\u00A0h 1\u00A0min");
    EXPECT_EQ(General::TimeLeftAsStringWithFormatting("time_format", left), "1 h 1 min");
    EXPECT_EQ(General::TimeLeftAsStringWithFormatting("time_format", TimeSpan::Hours(30)), "30 h 0 min");
    AppPlayerPrefs::SetString("localization.txt", "RU");
    EXPECT_EQ(General::GetLocalizedTimer(left, TimerMode::Short, 1, 2), "1\u00A0ч 1\u00A0мин");
    EXPECT_EQ(General::TimeLeftAsStringWithFormatting("time_format", TimeSpan::Seconds(3599)), "59 мин 59 с");
    game.OnDestroy();
}

TEST(GeneralTest, ChangeTimeReplacesOnlyTheGivenParts) {
    const Date date = Date::Of(2024, 3, 5, 9, 30, 15, 250, DateKind::Utc) + TimeSpan{7};
    // The added TimeSpan{7} is missing from the expected date: what is finer than the parts that
    // can be given is dropped.
    EXPECT_EQ(General::ChangeTime(date, {.Day = 29, .Minutes = 0}), Date::Of(2024, 3, 29, 9, 0, 15, 250));
    EXPECT_EQ(General::ChangeTime(date, {}).Kind, DateKind::Utc);
    EXPECT_THROW(General::ChangeTime(date, {.Month = 2, .Day = 30}), Error);
}

TEST(AdditionalMathTest, WrapsRoundsAndGoesBeyond) {
    EXPECT_EQ(AdditionalMath::Cycle(-1, 5), 4);
    EXPECT_EQ(AdditionalMath::Cycle(7, 5), 2);
    EXPECT_EQ(AdditionalMath::Cycle(-2.5, 5.), 2.5);
    // A value halfway goes to the even multiple: 25 to 20, 35 to 40.
    EXPECT_EQ(AdditionalMath::RoundToMultiplesOf(25, 10), 20);
    EXPECT_EQ(AdditionalMath::RoundToMultiplesOf(35, 10), 40);
    EXPECT_EQ(AdditionalMath::RoundToMultiplesOf(26, 10), 30);
    EXPECT_EQ(AdditionalMath::InverseLerpUnclamped(0, 10, 15), 1.5F);
    // Equal ends give 0 instead of a division by zero.
    EXPECT_EQ(AdditionalMath::InverseLerpUnclamped(2, 2, 7), 0);
}

TEST(GeometryTest, ABlockScrollsToTheStart) {
    const BlockList list{
        .ScrollRectSize = 300, .ElementSize = 100, .ElementPadding = 0, .ElementSpacing = 0, .TotalElements = 7};
    EXPECT_EQ(Geometry::GetVerticalNormalizedScrollPositionForBlock(list, 0), 1);
    // Seven blocks of 100 in a view of 300 leave 400 to scroll. Block 1 starts at 100, so 100 /
    // 400 is 0.25, and with an offset of 50 it is 50 / 400. Block 6 starts at 600 and is limited
    // to 1. Vertically the scale is reversed, with 1 at the top.
    EXPECT_EQ(Geometry::GetHorizontalNormalizedScrollPositionForBlock(list, 1), 0.25F);
    EXPECT_EQ(Geometry::GetHorizontalNormalizedScrollPositionForBlock(list, 1, 50), 0.125F);
    EXPECT_EQ(Geometry::GetHorizontalNormalizedScrollPositionForBlock(list, 6), 1);
    const BlockList shortList{
        .ScrollRectSize = 300, .ElementSize = 100, .ElementPadding = 0, .ElementSpacing = 0, .TotalElements = 3};
    // Three blocks fill the view exactly, so nothing can scroll and the list stays at the top.
    EXPECT_EQ(Geometry::GetVerticalNormalizedScrollPositionForBlock(shortList, 2), 1);
}
