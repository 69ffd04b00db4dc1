#pragma once

#include "engine/Core/Date.h"
#include "game/Storage/IStorage.h"

enum class EpicRetentionEventStateId {
    None = 0,
    Stopped = 1,
    Running = 2,
    Paused = 3,       ///< no character can be won
    OnHold = 4,       ///< a day was missed
    Restored = 5,     ///< the missed day was bought back; the event goes on at the next midnight
    Reset = 6,        ///< only in old saves
    WaitForMatch = 7  ///< the character is won, but not claimed yet
};

/// All dates are local time.
struct EpicRetentionEventData {
    EpicRetentionEventStateId stateId = EpicRetentionEventStateId::None;
    std::string characterId;
    int questCompleteCount = 0;  ///< today
    int questTargetCountCached = 0;
    int streak = 0;             ///< days
    int streakBeforeReset = 0;  ///< restored by a payment that arrives after the reset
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
