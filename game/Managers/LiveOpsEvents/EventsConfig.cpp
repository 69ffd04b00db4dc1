/*
 * Turns the schedule of events from configuration texts into periods that can be searched.
 * Initialize drops repeated events and then calls Init on those that are left, which parses the
 * dates, logs what is wrong and sets IsValid. FindPeriod reads the Periods that Init fills, so it
 * returns null before that.
 */
#include "game/Managers/LiveOpsEvents/EventsConfig.h"

#include "game/Extensions/DateExtensions.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <fmt/format.h>

static const ConfigRecord<EventsConfig> eventsRecord("events_config", "Settings/BalanceConfig", "EventsConfig");

void EventConfig::Init() {
    const auto complain = [this](const char* what) { Tirvo::LogError(EventName + what, "EventConfig"); };
    if (!EventManager::IsKnown(EventName)) complain(" is no event of the game");
    if (Languages.empty()) complain(" has no Languages, so it never runs");
    const auto start = TryParseToDate(StartDate);
    const auto end = TryParseToDate(EndDate);
    if (!start) complain(" has incorrect StartDate");
    if (!end) complain(" has incorrect EndDate");
    const bool isDiscount = Discount >= 0 && Discount <= 1;
    if (!isDiscount) complain(" has a Discount outside 0 and 1");
    // 50 is meant as 50 %, and would give bold answers away. The other events have their prices elsewhere.
    IsValid = start && (isDiscount || EventName != GameEventIds::PaidInteractivesLiveOpsSale);
    // Lets Init run again without doubling the periods.
    Periods.clear();
    if (PeriodicityConfigs.empty()) Periods.push_back({start.value_or(Date()), end.value_or(Date())});

    for (const EventPeriodicityConfig& period : PeriodicityConfigs) {
        const auto from = TryParseToDate(period.StartDate);
        const auto till = TryParseToDate(period.EndDate);
        // A periodic entry needs both dates; a faulty one is left out and the others still count.
        // When neither date can be read, the log names the start.
        if (from && till)
            Periods.push_back({*from, *till});
        else
            Tirvo::LogError(fmt::format("Event {} has incorrect periodic {} date.", EventName, from ? "end" : "start"),
                            EventManager::LogChannel);
    }
}

const EventConfig::Period* EventConfig::FindPeriod(Date now) const {
    if (Periods.empty()) return nullptr;
    // Takes the first period that isn't over, so Periods must be in order of time. With 1 to 3 May
    // and 10 to 12 May, 5 May gives the second one, and so does 20 May through the fallback below.
    const auto found = std::ranges::find_if(Periods, [now](const Period& period) { return now <= period.End; });
    return found == Periods.end() ? &Periods.back() : &*found;
}

void EventsConfig::Initialize() {
    std::vector<std::string> names;
    std::erase_if(Events, [&names](const EventConfig& event) {
        const bool isSecond = std::ranges::find(names, event.EventName) != names.end();
        if (isSecond) Tirvo::LogError(event.EventName + " is scheduled twice; the first one counts", "EventConfig");
        names.push_back(event.EventName);
        return isSecond;
    });
    for (EventConfig& event : Events)
        event.Init();
}

float EventsConfig::GetLaunchDelayHours(const EventConfig& event) const {
    // An own delay of -1 with a general one of 24 gives 24, while an own delay of 0 stays 0. With
    // -1 and -5 the result is 0.
    const float own = event.AppInstallLaunchDelayHours;
    return std::max(own < 0 ? generalAppInstallLaunchDelayHours : own, 0.f);
}
