#pragma once

#include "engine/Core/Date.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

struct RetentionBonusData {
    int MinHours = 0;  ///< hours since the last activity
    int Gems = 0;
    int BoosterHours = 0;

    RECORD(RetentionBonusData, MinHours, Gems, BoosterHours)
};

/// The present for players who return after some days. A longer absence gives a larger one.
struct RetentionBonusSettings : ConfigBase {
    std::vector<RetentionBonusData> RetentionBonusLevels;  ///< the shortest absence first

    static RetentionBonusSettings CreateDefault();
    /// Null when the absence was too short.
    const RetentionBonusData* FindLevel(TimeSpan absence) const;

    RECORD_OF(RetentionBonusSettings, ConfigBase, RetentionBonusLevels)
};
