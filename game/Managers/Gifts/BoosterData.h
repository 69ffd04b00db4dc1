#pragma once

#include "game/Storage/IStorage.h"

/// The saved state of the booster. Times are local; the minimum date means that there is no booster.
struct BoosterData {
    Date BoosterStartTime;
    Date BoosterEndTime;
    bool FirstBoosterCollected = false;
    bool FirstBoosterTimerInChatShown = false;
    bool NeedShowBoosterExpiredOnStart = false;
    double LastBoostHours = 0;
    std::int32_t BoostNum = 0;

    RECORD(BoosterData, BoosterStartTime, BoosterEndTime, FirstBoosterCollected, FirstBoosterTimerInChatShown,
           NeedShowBoosterExpiredOnStart, LastBoostHours, BoostNum)
    SAVE_ITEM("BoosterData")
};
