/*
 * Describes the calendar as a cycle of weeks, each with seven days of rewards and a bonus factor
 * for claiming all of them, along with the pass, the offer and the limits of the deck's card.
 */
#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// The rewards of the daily calendar. After the last week the first one follows again.
struct DailyCalendarConfig : ConfigBase, IValidation {
    static constexpr int DaysInAWeek = 7;

    struct DayRewards {
        std::vector<Reward> rewards;  ///< a booster is in minutes
        RECORD(DayRewards, rewards)
    };
    struct WeekRewards {
        std::vector<DayRewards> days;  ///< Monday first
        int streakMultiplier = 2;
        RECORD(WeekRewards, days, streakMultiplier)
    };

    // The entry is chosen by counting weeks from the minimum date, modulo the size. Adding or
    // removing one can therefore change the rewards of any date, past days included.
    std::vector<WeekRewards> weeks;
    int calendarPassMultiplier = 3;
    std::string calendarPassSku;
    std::string calendarPassDiscountSku;
    int maxSwipeableCardsPerSession = 2;
    int maxSwipeableCardsPerDay = 4;
    int swipesToGemsConversionRate = 3;
    int streakOfferDelayWeeks = 2;
    int hoursBeforeFirstShown = 0;

    bool IsValid() const override;

    RECORD_OF(DailyCalendarConfig, ConfigBase, weeks, calendarPassMultiplier, calendarPassSku, calendarPassDiscountSku,
              maxSwipeableCardsPerSession, maxSwipeableCardsPerDay, swipesToGemsConversionRate, streakOfferDelayWeeks,
              hoursBeforeFirstShown)
};
