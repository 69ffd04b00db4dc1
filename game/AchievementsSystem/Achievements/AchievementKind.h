#pragma once

#include "game/Quests/CountedActions.h"

#include <string_view>

/// What tells one achievement from another: what it counts.
struct AchievementKind {
    std::string_view Id;
    CountedAction Action = nullptr;
    /// Whether it can ever count. Asked until it has been offered once.
    bool (*Guard)() = nullptr;
    /// What one action adds.
    float Step = 1;
    /// The guard is asked at each start: the achievement comes and goes with its feature.
    bool IsAlwaysGuarded = false;

    /// Null for an unknown id.
    static const AchievementKind* Find(std::string_view id);
};
