#pragma once

#include "engine/Core/Date.h"

#include <array>
#include <optional>
#include <string>
#include <string_view>

/// Days, hours, minutes and seconds, as they stand behind a number.
using TimerTexts = std::array<std::string, 4>;

enum class TimerMode { Short, Canonical };

/// Small jobs that features across the game share.
class General {
public:
    struct Discount {
        float Percent;
        int Value;
    };
    /// What something costs at a discount of 0.25, rounded up to the next whole step; never more than without it.
    static Discount GetDiscount(float normalizedDiscount, int value, float stepSize = 5);

    /// Below max.
    static int GetRandomInt(int min, int max);
    static std::string GetBuildNumber();
    static void ExitGame();

    static const TimerTexts& GetLongDateFormat();
    static const TimerTexts& GetShortDateFormat();
    /// "1d 4h". Leading zeros are left out while more than `minCounters` numbers follow.
    static std::string GetLocalizedTimer(TimeSpan timeSpan, const TimerTexts& texts = {"d", "h", "m", "s"},
                                         int minCounters = 1, int maxCounters = 4, bool zerofill = false,
                                         bool showZeroValues = true);
    static std::string GetLocalizedTimer(TimeSpan timeSpan, TimerMode timerMode, int minCounters = 1,
                                         int maxCounters = 4, bool zerofill = false, bool showZeroValues = true);
    /// The text of a key whose "${time}" is "2 h 5 min" or, in the last hour, "5 min 30 s".
    static std::string TimeLeftAsStringWithFormatting(std::string_view key, TimeSpan timeSpan);

    struct DateParts {
        std::optional<int> Year, Month, Day, Hours, Minutes, Seconds, Milliseconds;
    };
    /// The same moment with other parts: `ChangeTime(today, {.Hours = 9, .Minutes = 30})`. Throws when there is no such
    /// day.
    static Date ChangeTime(Date dateTime, const DateParts& parts);

    /// Whether a robot of the testing service plays, not a person.
    static bool IsTestLabRoboTest();
};
