#pragma once

#include "engine/Core/Date.h"

#include <array>
#include <optional>
#include <string>
#include <string_view>

/// The units of days, hours, minutes and seconds in a timer text.
using TimerTexts = std::array<std::string, 4>;

enum class TimerMode { Short, Canonical };

/// Small functions that several features share.
class General {
public:
    struct Discount {
        float Percent;
        int Value;
    };
    /// The discounted price, rounded up to the next multiple of `stepSize`, but never above the original price. 0.25 is
    /// 25 %.
    static Discount GetDiscount(float normalizedDiscount, int value, float stepSize = 5);

    /// `max` is excluded.
    static int GetRandomInt(int min, int max);
    static std::string GetBuildNumber();
    static void ExitGame();

    static const TimerTexts& GetLongDateFormat();
    static const TimerTexts& GetShortDateFormat();
    /// "1d 4h". Leading zeros are left out while more than `minCounters` numbers remain.
    static std::string GetLocalizedTimer(TimeSpan timeSpan, const TimerTexts& texts = {"d", "h", "m", "s"},
                                         int minCounters = 1, int maxCounters = 4, bool zerofill = false,
                                         bool showZeroValues = true);
    static std::string GetLocalizedTimer(TimeSpan timeSpan, TimerMode timerMode, int minCounters = 1,
                                         int maxCounters = 4, bool zerofill = false, bool showZeroValues = true);
    /// The localized text with "${time}" as "2 h 5 min" or, in the last hour, "5 min 30 s".
    static std::string TimeLeftAsStringWithFormatting(std::string_view key, TimeSpan timeSpan);

    struct DateParts {
        std::optional<int> Year, Month, Day, Hours, Minutes, Seconds, Milliseconds;
    };
    /// Replaces parts of a date: `ChangeTime(today, {.Hours = 9, .Minutes = 30})`. Raises an error when there is no
    /// such date.
    static Date ChangeTime(Date dateTime, const DateParts& parts);

    /// Whether the game runs in an automatic test of the app store.
    static bool IsTestLabRoboTest();
};
