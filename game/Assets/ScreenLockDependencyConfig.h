#pragma once

#include "engine/Core/Record.h"

#include <string>
#include <vector>

/// The screens that may open above an open screen.
struct ScreenLockDependency {
    std::string id;
    bool isAllowedScreenIdsMode = false;  ///< true: only the listed screens may open; false: all except these
    std::vector<std::string> dependentScreenIds;

    RECORD(ScreenLockDependency, id, isAllowedScreenIdsMode, dependentScreenIds)
};

struct ScreenLockDependencyConfig {
    std::vector<ScreenLockDependency> screenLockDependencies;

    RECORD(ScreenLockDependencyConfig, screenLockDependencies)
};
