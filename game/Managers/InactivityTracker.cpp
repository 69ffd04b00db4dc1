/*
 * Measures how long the game was without focus: losing it stores the UTC time, and regaining it
 * compares the elapsed minutes with the limit.
 */
#include "game/Managers/InactivityTracker.h"

InactivityTracker::InactivityTracker(const InactivityTrackerConfig& config, const ITimeManager& timeManager,
                                     Event<bool>& focusChanged, std::function<bool()> mustStay,
                                     std::function<void(double minutes)> restart)
    : _timeManager(timeManager),
      _mustStay(std::move(mustStay)),
      _restart(std::move(restart)),
      _inactivityTimeMinutes(config.inactivityTimeMinutes) {
    if (_inactivityTimeMinutes > 0) focusChanged.Add(this, &InactivityTracker::ProcessFocus);
}

void InactivityTracker::ProcessFocus(bool hasFocus) {
    if (!hasFocus) {
        _inactivityStartUtc = _timeManager.UtcNow();
        return;
    }
    // An unset start means that focus was never lost, so there is no absence to measure yet.
    if (_inactivityStartUtc == Date() || _mustStay()) return;
    const double minutes = (_timeManager.UtcNow() - _inactivityStartUtc).TotalMinutes();
    if (minutes >= _inactivityTimeMinutes) _restart(minutes);
}
