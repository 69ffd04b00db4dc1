/*
 * Builds a running clock from a single server answer: InitOnLoad stores it with the reading of the
 * start-up clock, and UtcNow adds the seconds since then and the debug offset. InitOnLoad has to
 * end before the time is asked for; until then UtcNow logs an error and falls back to the device's
 * clock. The debug offsets live in the preferences as tick counts written as text.
 */
#include "game/Managers/TimeManager.h"

#include "engine/Core/Clock.h"
#include "game/Preferences.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/Utils/Tirvo.h"
#include "services/Services.h"

#include <charconv>
#include <cmath>
#include <ctime>

static TimeSpan ReadOffset(const char* key) {
    const auto stored = Services::Preferences().Find(key);
    const auto* text = stored ? std::get_if<std::string>(&*stored) : nullptr;
    TimeSpan offset;
    // Text that isn't a number leaves the offset at its default.
    if (text) std::from_chars(text->data(), text->data() + text->size(), offset.Ticks);
    return offset;
}

static void WriteOffset(const char* key, TimeSpan offset) {
    Services::Preferences().Set(key, std::to_string(offset.Ticks));
    Preferences::Save();
}

TimeManager::TimeManager(IServerTime& server, std::function<Task<>()> showNetworkError, Event<>& everySecond)
    : _server(server), _showNetworkError(std::move(showNetworkError)) {
    // The time zone is read only here, so changing it during play shortens no wait.
    tzset();
    // The kept offset is dropped before the one for this session is added. With 1 hour stored and
    // 2 planned, the result is 3 hours, or 2 if offsets aren't kept. The planned one is then
    // cleared, so it counts once.
    if (!KeepBetweenLaunches()) DebugOffset({});
    if (const TimeSpan added = NextSessionDebugOffset(); added != TimeSpan{}) {
        DebugOffset(DebugOffset() + added);
        NextSessionDebugOffset({});
    }
    everySecond.Add(this, &TimeManager::SlowUpdateDate);
}

Task<> TimeManager::InitOnLoad() {
    while (_startupTimeUTC == Date{}) {
        try {
            const std::int64_t now = co_await _server.GetServerTime();
            // An answer out of range is handled like a failed request: message, then another try.
            if (now <= 0 || now > Date::Of(9999, 1, 1).ToUnixMilliseconds())
                throw Error("the server doesn't know the time");
            _startupTimeUTC = Date::FromUnixMilliseconds(now);
            // Read right after the answer, so that both values mark the same moment.
            _realtimeSecondsOffset = Clock::SinceStart();
            co_return;
        } catch (const std::exception&) {
            // The message below asks the player.
        }
        co_await _showNetworkError();
        co_await Tasks::NextFrame();  // lets the frame loop go on when no message is shown
    }
}

Date TimeManager::UtcNow() const {
    if (_startupTimeUTC == Date{}) {
        Tirvo::LogError("Server time is used before it's initialized");
        return Clock::UtcNow();
    }
    const double passed = Clock::SinceStart() - _realtimeSecondsOffset;
    // Rounded to whole milliseconds: 1.2346 seconds count as 1235. The offset is read on each
    // call, so a change takes effect at once.
    return _startupTimeUTC + TimeSpan{std::llround(passed * 1000) * TimeSpan::PerMillisecond} + DebugOffset();
}

void TimeManager::SlowUpdateDate() {
    const Date today = Now().Midnight();
    const Date before = std::exchange(_currentDate, today);
    // The first call has no earlier date to compare with and only stores today's.
    if (before != Date{} && before != today) OnDayInRuntimeChanged();
}

TimeSpan TimeManager::DebugOffset() const {
    return ReadOffset(PlayerPrefsKey);
}
void TimeManager::DebugOffset(TimeSpan offset) {
    WriteOffset(PlayerPrefsKey, offset);
}
TimeSpan TimeManager::NextSessionDebugOffset() const {
    return ReadOffset(NextSessionOffsetPlayerPrefsKey);
}
void TimeManager::NextSessionDebugOffset(TimeSpan offset) {
    WriteOffset(NextSessionOffsetPlayerPrefsKey, offset);
}
bool TimeManager::KeepBetweenLaunches() const {
    return AppPlayerPrefs::GetBool(KeepBetweenLaunchesPrefsKey, true);
}
void TimeManager::KeepBetweenLaunches(bool keep) {
    AppPlayerPrefs::SetBool(KeepBetweenLaunchesPrefsKey, keep);
}
