#pragma once

#include "game/Storage/IStorage.h"

#include <map>
#include <string>

/// What the studio has heard of this player's milestones.
struct AnalyticsForUaData {
    std::map<std::string, float> characterSpendingsData;  ///< by event: not reported yet, or all that was ever spent
    std::map<std::string, int> sentEventData;  ///< by event: the last count sent; of daily ones, that of the day

    /// Older saves have an entry for each name that was sent, like "level_up_5".
    void JoinConcreteNames();

    RECORD(AnalyticsForUaData, characterSpendingsData, sentEventData)
    SAVE_ITEM("AnalyticsForUaData")
};
