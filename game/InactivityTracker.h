#pragma once

#include "engine/Core/Event.h"
#include "game/Managers/ITimeManager.h"
#include "game/Managers/InactivityTrackerConfig.h"

#include <functional>

/// Starts the game anew when the player comes back after a long time; never while a purchase is on its way.
class InactivityTracker : public Referable {
public:
    static constexpr const char* LogChannel = "InactivityTracker";

    /// `isPaying` is asked at the return; `restart` begins the game anew.
    InactivityTracker(const InactivityTrackerConfig& config, const ITimeManager& timeManager, Event<bool>& focusChanged,
                      std::function<bool()> isPaying, std::function<void(double minutes)> restart);

    void SetDebugInactivityTime(float minutes) { _inactivityTimeMinutes = minutes; }

private:
    void ProcessFocus(bool hasFocus);

    const ITimeManager& _timeManager;
    std::function<bool()> _isPaying;
    std::function<void(double)> _restart;
    float _inactivityTimeMinutes;
    Date _inactivityStartUtc;
};
