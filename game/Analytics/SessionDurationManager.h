#pragma once

#include "engine/Core/Event.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Managers/ITimeManager.h"

/// Divides the use of the game into sessions and reports their length. A short absence doesn't end a session.
class SessionDurationManager : public Referable {
public:
    static constexpr TimeSpan MaxPauseDuration = TimeSpan::Minutes(0.1);

    SessionDurationManager(const ITimeManager& timeManager, AnalyticsController& analytics, Event<bool>& focusChanged);

private:
    void ProcessFocus(bool hasFocus);

    const ITimeManager& _timeManager;
    AnalyticsController& _analytics;
    Date _lastSession;
    Date _focusTimeLost;
};
