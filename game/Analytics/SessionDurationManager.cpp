/*
 * Notes when the focus is lost and, if it returns after more than `MaxPauseDuration`, reports the
 * session up to that loss and starts a new one.
 */
#include "game/Analytics/SessionDurationManager.h"

SessionDurationManager::SessionDurationManager(const ITimeManager& timeManager, AnalyticsController& analytics,
                                               Event<bool>& focusChanged)
    : _timeManager(timeManager), _analytics(analytics), _lastSession(timeManager.UtcNow()) {
    focusChanged.Add(this, &SessionDurationManager::ProcessFocus);
}

void SessionDurationManager::ProcessFocus(bool hasFocus) {
    const Date now = _timeManager.UtcNow();
    if (!hasFocus) {
        _focusTimeLost = now;
        return;
    }
    // An empty date means that no loss was noted. The limit of 0.1 minutes is 6 seconds.
    if (_focusTimeLost == Date() || now - _focusTimeLost <= MaxPauseDuration) return;
    _analytics.SendEvent("Session_duration", "duration", (_focusTimeLost - _lastSession).TotalSeconds());
    _focusTimeLost = {};
    _lastSession = now;
}
