#pragma once

#include "engine/Core/Date.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

struct RetentionBonusData {
    int MinHours = 0;  ///< since the player was last here
    int Gems = 0;
    int BoosterHours = 0;

    RECORD(RetentionBonusData, MinHours, Gems, BoosterHours)
};

/// The present for somebody who has stayed away for days: the longer, the larger.
struct RetentionBonusSettings : ConfigBase {
    std::vector<RetentionBonusData> RetentionBonusLevels;  ///< the shortest absence first

    static RetentionBonusSettings CreateDefault();
    /// Null when it was too short.
    const RetentionBonusData* FindLevel(TimeSpan absence) const;

    RECORD_OF(RetentionBonusSettings, ConfigBase, RetentionBonusLevels)
};
