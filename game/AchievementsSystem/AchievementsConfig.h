#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

struct AchievementLevelConfig {
    ::BoosterUnits BoosterUnits = ::BoosterUnits::Minutes;  ///< ignored: boosters are always paid in minutes
    ::Reward Reward;
    float TargetCount = 0;  ///< the count starts when the previous level is claimed

    RECORD(AchievementLevelConfig, BoosterUnits, Reward, TargetCount)
};

struct AchievementConfig {
    std::string Id;
    std::vector<AchievementLevelConfig> Levels;

    RECORD(AchievementConfig, Id, Levels)
};

/// The target and the reward of each level of each achievement.
struct AchievementsConfig : ConfigBase {
    std::vector<AchievementConfig> Achievements;

    RECORD_OF(AchievementsConfig, ConfigBase, Achievements)
};
