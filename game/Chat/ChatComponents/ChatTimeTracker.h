#pragma once

#include "engine/Core/Date.h"
#include "engine/Scene/Object.h"

/// Counts the minutes that the player spends in a session, for quests and achievements.
class ChatTimeTracker : public Component {
    COMPONENT(ChatTimeTracker, Component)

public:
    void Init();
    void StartTrackTimePerMinute();
    void StopTrackTimePerMinute();

private:
    Routine TrackTimePerMinute();

    RoutineRef _timeTrackingRoutine;
    /// When a minute was counted last. Shared, because two chats can be open, one above the other.
    static inline Date _timeUtcCachedPerMinute;
};
