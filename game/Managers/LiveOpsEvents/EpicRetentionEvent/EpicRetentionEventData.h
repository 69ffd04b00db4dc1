#pragma once

#include "engine/Core/Date.h"
#include "game/Storage/IStorage.h"

enum class EpicRetentionEventStateId {
    None = 0,
    Stopped = 1,
    Running = 2,
    Paused = 3,       ///< nobody is left to be won
    OnHold = 4,       ///< a day was missed
    Restored = 5,     ///< it was paid for, and the next midnight goes on
    Reset = 6,        ///< only in old saves
    WaitForMatch = 7  ///< she is won, and waits
};

/// Dates are the player's own.
struct EpicRetentionEventData {
    EpicRetentionEventStateId stateId = EpicRetentionEventStateId::None;
    std::string characterId;
    int questCompleteCount = 0;  ///< today
    int questTargetCountCached = 0;
    int streak = 0;             ///< days
    int streakBeforeReset = 0;  ///< for a payment that comes late
    EpicRetentionEventStateId stateToReturnFromPause = EpicRetentionEventStateId::None;
    Date lastEventFinishedTimeStamp;
    Date holdStartTimeStamp;
    Date runningStartTimeStamp;  ///< when the current day began, without a time zone
    Date continueTimeStamp;      ///< the midnight that ends `Restored`, without a time zone
    bool isNeedNotifyToday = false;
    Date popupLastViewedDate;

    bool IsTodayGoalAchieved() const { return questCompleteCount >= questTargetCountCached; }

    RECORD(EpicRetentionEventData, stateId, characterId, questCompleteCount, questTargetCountCached, streak,
           streakBeforeReset, stateToReturnFromPause, lastEventFinishedTimeStamp, holdStartTimeStamp,
           runningStartTimeStamp, continueTimeStamp, isNeedNotifyToday, popupLastViewedDate)
    SAVE_ITEM("EpicRetentionEventData")
};
