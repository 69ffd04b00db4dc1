#pragma once

#include "game/Storage/IStorage.h"

#include <map>
#include <string>

/// The player's milestones that were already reported.
struct AnalyticsForUaData {
    std::map<std::string, float> characterSpendingsData;  ///< by event: unreported spending, or the sum of all
    std::map<std::string, int> sentEventData;  ///< by event: the last count sent; of daily ones, that of the day

    /// Older saves have an entry for each name that was sent, like "level_up_5".
    void JoinConcreteNames();

    RECORD(AnalyticsForUaData, characterSpendingsData, sentEventData)
    SAVE_ITEM("AnalyticsForUaData")
};
