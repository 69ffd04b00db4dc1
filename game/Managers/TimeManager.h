#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Managers/ITimeManager.h"

#include <functional>

/// Who knows the right time.
class IServerTime {
public:
    virtual ~IServerTime() = default;
    /// Milliseconds since 1970. Fails when nobody can be reached.
    virtual Task<std::int64_t> GetServerTime() = 0;
};

/// The clock of the game. It takes the time from the server once and then counts what really passes, so turning the
/// phone's clock wins nothing.
class TimeManager : public Referable, public ITimeManager {
public:
    static constexpr const char* PlayerPrefsKey = "debug_time_offset";
    static constexpr const char* NextSessionOffsetPlayerPrefsKey = "next_session_debug_time_offset";
    static constexpr const char* KeepBetweenLaunchesPrefsKey = "debug_time_keep_between_launches";

    /// `showNetworkError` is done when the player has closed the message and wants to go on.
    TimeManager(IServerTime& server, std::function<Task<>()> showNetworkError, Event<>& everySecond);

    /// Done when the clock is set. Asks the server again and again, and the player in between.
    Task<> InitOnLoad();

    Date UtcNow() const override;
    Date Now() const override { return UtcNow().ToLocal(); }
    /// The player's date has changed while the game runs.
    Event<> OnDayInRuntimeChanged;

    /// Moves the clock for the debug tools.
    TimeSpan DebugOffset() const;
    void DebugOffset(TimeSpan offset);
    /// Is added to the other one when the game starts the next time.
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
