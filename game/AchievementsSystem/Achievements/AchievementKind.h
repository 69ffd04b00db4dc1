#pragma once

#include "game/Quests/CountedActions.h"

#include <string_view>

/// One kind of achievement: the action that it counts.
struct AchievementKind {
    std::string_view Id;
    CountedAction Action = nullptr;
    /// Whether the achievement can be reached at all. Asked at each start until it was offered once.
    bool (*Guard)() = nullptr;
    /// The progress for one action.
    float Step = 1;
    /// The guard is asked at every start, so the achievement is shown only while its feature is available.
    bool IsAlwaysGuarded = false;

    /// Null for an unknown id.
    static const AchievementKind* Find(std::string_view id);
};
