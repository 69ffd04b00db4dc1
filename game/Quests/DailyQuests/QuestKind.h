#pragma once

#include "game/Quests/CountedActions.h"

#include <string_view>

/// What tells one quest from another: what it counts, and where that can be done.
struct QuestKind {
    std::string_view Id;
    CountedAction Action = nullptr;
    void (*GoTo)() = nullptr;
    /// Whether it can be done at all just now; without it, always.
    bool (*Guard)() = nullptr;
    bool IsNeedToCloseDailyQuestsScreenOnGoTo = true;

    /// Null for an unknown id.
    static const QuestKind* Find(std::string_view id);
};
