/*
 * Registers the calendar's config and refuses one that the calendar can't pay out. `IsValid` logs
 * the first fault found, going from the whole config to its weeks and then to the rewards of each
 * day. The texts are literals, and a null pointer means that no fault was found.
 */
#include "game/Managers/MiniGames/DailyCalendarConfig.h"

#include "game/Currencies/CurrenciesSettings.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

#include <set>

static const ConfigRecord<DailyCalendarConfig> calendarRecord("daily_calendar_config", "Settings/BalanceConfig",
                                                              "DailyCalendarConfig");

static constexpr std::size_t MostOnSunday = 3;

/// The fault of a day's rewards, or null.
static const char* FindFault(const std::vector<Reward>& rewards, bool isSunday) {
    if (rewards.empty()) return "Day rewards can't be empty";
    std::set<CurrencyType> currencies;
    for (const Reward& reward : rewards) {
        if (reward.amount < 1) return "Reward amount should be a positive number";
        if (!CurrenciesSettings::Has(reward.currency)) return "Reward currency doesn't exist";
        currencies.insert(reward.currency);
    }
    // A normal day ends here with a single reward, so the test for repeated currencies matters
    // only on Sundays.
    if (!isSunday) return rewards.size() > 1 ? "Maximum rewards count for a normal day is 1" : nullptr;
    if (rewards.size() > MostOnSunday) return "Maximum rewards count for a streak day is 3";
    // The set keeps a currency once: two rewards in the same one leave a size of 1 against 2.
    return currencies.size() < rewards.size() ? "A day can't have several rewards of the same type" : nullptr;
}

static const char* FindFault(const DailyCalendarConfig& config) {
    // The week of a date is found with a modulo by this size, which mustn't be zero.
    if (config.weeks.empty()) return "Weeks can't be empty";
    if (config.calendarPassMultiplier <= 1) return "calendarPassMultiplier can't be 1 or lower";
    for (const DailyCalendarConfig::WeekRewards& week : config.weeks) {
        if (week.days.size() != DailyCalendarConfig::DaysInAWeek) return "Every week should contain exactly 7 days";
        // A full week pays the Sunday's reward `streakMultiplier - 1` more times, so 1 would add
        // no bonus.
        if (week.streakMultiplier < 2) return "streakMultiplier can't be 1 or lower";
        // The Sunday is recognised by its address as the last element, so `day` must stay a
        // reference; a copy would never match.
        for (const auto& day : week.days)
            if (const char* fault = FindFault(day.rewards, &day == &week.days.back())) return fault;
    }
    return nullptr;
}

bool DailyCalendarConfig::IsValid() const {
    const char* fault = FindFault(*this);
    if (fault) Tirvo::LogError(fault, "DailyCalendar.ConfigValidation");
    return !fault;
}
