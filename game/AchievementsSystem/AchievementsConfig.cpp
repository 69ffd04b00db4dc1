/*
 * Registers the achievements' levels and rewards as the record `achievements_config` during static
 * initialisation.
 */
#include "game/AchievementsSystem/AchievementsConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

static const ConfigRecord<AchievementsConfig> record("achievements_config", "Settings/BalanceConfig",
                                                     "AchievementsConfig");
