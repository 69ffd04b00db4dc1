#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Managers/ITimeManager.h"

#include <functional>

/// The source of the correct time.
class IServerTime {
public:
    virtual ~IServerTime() = default;
    /// Milliseconds since 1970. Fails when no server can be reached.
    virtual Task<std::int64_t> GetServerTime() = 0;
};

/// The game's clock. It gets the time from the server once and then counts the seconds that pass, so changing the
/// phone's clock has no effect.
class TimeManager : public Referable, public ITimeManager {
public:
    static constexpr const char* PlayerPrefsKey = "debug_time_offset";
    static constexpr const char* NextSessionOffsetPlayerPrefsKey = "next_session_debug_time_offset";
    static constexpr const char* KeepBetweenLaunchesPrefsKey = "debug_time_keep_between_launches";

    /// `showNetworkError` must end when the player has closed the message.
    TimeManager(IServerTime& server, std::function<Task<>()> showNetworkError, Event<>& everySecond);

    /// Ends when the clock is set. It asks the server without limit, and shows the message after each failure.
    Task<> InitOnLoad();

    Date UtcNow() const override;
    Date Now() const override { return UtcNow().ToLocal(); }
    /// The player's local date has changed while the game runs.
    Event<> OnDayInRuntimeChanged;

    /// An offset of the clock, set by the debug tools.
    TimeSpan DebugOffset() const;
    void DebugOffset(TimeSpan offset);
    /// Is added to `DebugOffset` at the next start.
    TimeSpan NextSessionDebugOffset() const;
    void NextSessionDebugOffset(TimeSpan offset);
    bool KeepBetweenLaunches() const;
    void KeepBetweenLaunches(bool keep);

private:
    void SlowUpdateDate();

    IServerTime& _server;
    std::function<Task<>()> _showNetworkError;
    Date _startupTimeUTC;
    Date _currentDate;
    double _realtimeSecondsOffset = 0;
};
