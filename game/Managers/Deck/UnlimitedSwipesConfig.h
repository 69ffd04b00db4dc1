#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

struct UnlimitedSwipesRangeConfig {
    std::string storeItemName;
    float minValue = 0;  ///< the percentage of matched stories from which it applies

    RECORD(UnlimitedSwipesRangeConfig, storeItemName, minValue)
};

/// The store items of the unlimited-swipes sale: the more stories are matched, the larger the discount.
struct UnlimitedSwipesConfig : ConfigBase {
    std::vector<UnlimitedSwipesRangeConfig> rangeConfig;

    /// The highest range that the percentage reaches, or null.
    const UnlimitedSwipesRangeConfig* FindRange(int percentage) const;

    RECORD_OF(UnlimitedSwipesConfig, ConfigBase, rangeConfig)
};
