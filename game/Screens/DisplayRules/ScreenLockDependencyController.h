#pragma once

#include "game/Assets/ScreenLockDependencyConfig.h"

#include <string_view>

/// Tells which screens can't open while another one is open. Screens without an id neither lock nor are locked.
class ScreenLockDependencyController {
public:
    static constexpr const char* LogChannel = "ScreenLockDependencyController";
    static constexpr const char* ScreenLockDependencyConfigPath = "Assets/ScreenLockDependencyConfig";

    static bool IsPossibleToShowAnotherScreen(std::string_view existingScreenId, std::string_view screenToShowId);
    /// Replaces the packaged rules.
    static void Use(const ScreenLockDependencyConfig& config);
};
