#pragma once

#include "game/Assets/ScreenLockDependencyConfig.h"

#include <string_view>

/// Knows which screens an open one keeps back. Screens without an id neither lock nor are locked.
class ScreenLockDependencyController {
public:
    static constexpr const char* LogChannel = "ScreenLockDependencyController";
    static constexpr const char* ScreenLockDependencyConfigPath = "Assets/ScreenLockDependencyConfig";

    static bool IsPossibleToShowAnotherScreen(std::string_view existingScreenId, std::string_view screenToShowId);
    /// In place of the packaged rules.
    static void Use(const ScreenLockDependencyConfig& config);
};
