#pragma once

#include "engine/Core/Record.h"

#include <string>
#include <vector>

/// What may open above an open screen.
struct ScreenLockDependency {
    std::string id;
    bool isAllowedScreenIdsMode = false;  ///< only these may open; otherwise all but these
    std::vector<std::string> dependentScreenIds;

    RECORD(ScreenLockDependency, id, isAllowedScreenIdsMode, dependentScreenIds)
};

struct ScreenLockDependencyConfig {
    std::vector<ScreenLockDependency> screenLockDependencies;

    RECORD(ScreenLockDependencyConfig, screenLockDependencies)
};
