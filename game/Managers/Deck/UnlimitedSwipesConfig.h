#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

struct UnlimitedSwipesRangeConfig {
    std::string storeItemName;
    float minValue = 0;  ///< percent of the stories that the player has matched

    RECORD(UnlimitedSwipesRangeConfig, storeItemName, minValue)
};

/// What unlimited swipes cost during their sale: the fewer people there are left to meet, the less.
struct UnlimitedSwipesConfig : ConfigBase {
    std::vector<UnlimitedSwipesRangeConfig> rangeConfig;

    /// The highest range that is reached, or null.
    const UnlimitedSwipesRangeConfig* FindRange(int percentage) const;

    RECORD_OF(UnlimitedSwipesConfig, ConfigBase, rangeConfig)
};
