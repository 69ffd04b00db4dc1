#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

struct ShowcaseTabConfig {
    std::string id;
    std::string localizationKey;
    std::vector<std::string> items;  ///< the names of the plates

    RECORD(ShowcaseTabConfig, id, localizationKey, items)
};

/// Which plates stand on which page of the showcase.
struct ShowcaseConfig : ConfigBase {
    std::vector<ShowcaseTabConfig> tabsList;

    /// Null when there is no such page.
    const ShowcaseTabConfig* TryFindTabConfig(std::string_view id) const;

    RECORD_OF(ShowcaseConfig, ConfigBase, tabsList)
};
