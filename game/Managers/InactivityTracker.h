#pragma once

#include "engine/Core/Event.h"
#include "game/Managers/ITimeManager.h"
#include "game/Managers/InactivityTrackerConfig.h"

#include <functional>

/// Restarts the game when the player comes back after a long time, unless something prevents it.
class InactivityTracker : public Referable {
public:
    static constexpr const char* LogChannel = "InactivityTracker";

    /// `mustStay` is asked when the player comes back; `restart` restarts the game.
    InactivityTracker(const InactivityTrackerConfig& config, const ITimeManager& timeManager, Event<bool>& focusChanged,
                      std::function<bool()> mustStay, std::function<void(double minutes)> restart);

    void SetDebugInactivityTime(float minutes) { _inactivityTimeMinutes = minutes; }

private:
    void ProcessFocus(bool hasFocus);

    const ITimeManager& _timeManager;
    std::function<bool()> _mustStay;
    std::function<void(double)> _restart;
    float _inactivityTimeMinutes;
    Date _inactivityStartUtc;
};
