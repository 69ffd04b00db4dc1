#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

struct AchievementLevelConfig {
    ::BoosterUnits BoosterUnits = ::BoosterUnits::Minutes;  ///< not heeded: a booster is always paid in minutes
    ::Reward Reward;
    float TargetCount = 0;  ///< counted from the claim of the level before

    RECORD(AchievementLevelConfig, BoosterUnits, Reward, TargetCount)
};

struct AchievementConfig {
    std::string Id;
    std::vector<AchievementLevelConfig> Levels;

    RECORD(AchievementConfig, Id, Levels)
};

/// What each level of each achievement asks and pays.
struct AchievementsConfig : ConfigBase {
    std::vector<AchievementConfig> Achievements;

    RECORD_OF(AchievementsConfig, ConfigBase, Achievements)
};
