/*
 * Turns a weekly plan into dated periods. Each planned line is laid over the shared defaults, its
 * two moments are read as offsets from the start of a round, and these are added to the starts of
 * the rounds near the present. The periods gather per event name, so several lines of one event
 * share one list, and a last pass writes them into the events. A faulty line is logged and
 * skipped, but a calendar without a valid beginning throws.
 */
#include "studio/Server/Calendar.h"

#include "engine/Core/Error.h"
#include "engine/Core/Log.h"

#include <algorithm>
#include <fmt/format.h>
#include <map>
#include <set>

// Rounds written besides the present one, so 1 + 1 + 12 = 14 periods for a line.
static constexpr int RunsBefore = 1, RunsAfter = 12;

/// "2 Fri 18:00" in the second week.
static TimeSpan ReadMoment(const Json& event, const char* member, int weeks) {
    static constexpr std::string_view days[] = {"Mon", "Tue", "Wed", "Thu", "Fri", "Sat", "Sun"};
    const std::string text = event.value(member, "");
    int week = 0, hour = -1, minute = -1;
    char day[4] = "";
    // "%3s" fills at most the four bytes of `day`. From "Friday" it takes "Fri", then finds no
    // number, and the count of parts gives the mistake away.
    const int parts = std::sscanf(text.c_str(), "%d %3s %2d:%2d", &week, day, &hour, &minute);
    const auto* found = std::ranges::find(days, day);
    if (parts != 4 || week < 1 || week > weeks || found == std::end(days) || hour < 0 || hour > 23 || minute < 0 ||
        minute > 59)
        throw Error(fmt::format("{} of {} is none: \"{}\"", member, event.value("EventName", "an event"), text));
    return TimeSpan::Days(7 * (week - 1) + static_cast<double>(found - days)) + TimeSpan::Hours(hour) +
           TimeSpan::Minutes(minute);
}

static std::string Write(Date date) {
    return fmt::format("{:02}.{:02}.{:04} {:02}:{:02}", date.Day(), date.Month(), date.Year(), date.Hour(),
                       date.Minute());
}

void Calendar::WriteEvents(Json& document, Date now, bool doEventsRun, Date begin) {
    const auto found = document.find("Calendar");
    if (found == document.end()) return;
    // A copy, because erasing the member would destroy what a reference points to.
    const Json calendar = *found;
    document.erase(found);
    Json& events = document["Events"] = Json::array();
    if (!doEventsRun) return;

    const auto monday = Date::Parse(calendar.value("FirstMonday", ""));
    const int weeks = calendar.value("Weeks", 0);
    if (!monday || monday->DayOfWeek() != 1 || weeks < 1) throw Error("the calendar doesn't say when it begins");
    const Date first = begin == Date() ? *monday : begin;
    const TimeSpan length = TimeSpan::Days(7 * weeks);
    // Rounds are counted from `first`, not from now, which keeps the dates fixed as the clock
    // moves. With 4 weeks and 60 days gone, 60 / 28 gives round 2, and rounds 1 to 14 are written.
    const std::int64_t round = (now - first).Ticks / length.Ticks;
    std::map<std::string, std::set<std::pair<Date, Date>>> runs;
    for (const Json& planned : calendar.at("Events")) {
        try {
            Json event = calendar.value("EveryEvent", Json::object());
            event.update(planned);
            const TimeSpan from = ReadMoment(planned, "From", weeks), till = ReadMoment(planned, "Till", weeks);
            // Without its moments, an event can be compared with an earlier line of the same name.
            event.erase("From");
            event.erase("Till");
            const std::string name = event.at("EventName");
            if (till <= from) throw Error(name + " ends before it begins");
            // An event can have several runs, each with a line.
            const auto isSame = [&](const Json& other) { return other["EventName"] == name; };
            const auto earlier = std::ranges::find_if(events, isSame);
            if (earlier == events.end()) {
                // Reached only when both moments are valid, so a listed event has periods and
                // `front` and `back` below find something.
                events.push_back(event);
            } else if (!Json::diff(*earlier, event).empty()) {
                throw Error("two lines of " + name + " differ in more than their dates");
            }
            for (std::int64_t i = round - RunsBefore; i <= round + RunsAfter; ++i) {
                const Date start = first + TimeSpan{i * length.Ticks};
                runs[name].emplace(start + from, start + till);
            }
        } catch (const std::exception& error) {
            Log::Error("Studio", "an event is left out: {}", error.what());
        }
    }
    for (Json& event : events) {
        Json periods = Json::array();
        for (const auto& [start, end] : runs[event["EventName"]])
            periods.push_back({{"StartDate", Write(start)}, {"EndDate", Write(end)}});
        // The set is sorted by start: the event spans from its earliest start to the end of the
        // run that starts last.
        event["StartDate"] = periods.front()["StartDate"];
        event["EndDate"] = periods.back()["EndDate"];
        event["PeriodicityConfigs"] = std::move(periods);
    }
}
