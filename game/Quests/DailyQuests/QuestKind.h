#pragma once

#include "game/Quests/CountedActions.h"

#include <string_view>

/// One kind of quest: the action that it counts, and the place where the player can do it.
struct QuestKind {
    std::string_view Id;
    CountedAction Action = nullptr;
    void (*GoTo)() = nullptr;
    /// Whether the quest can be completed at the moment. Null means always.
    bool (*Guard)() = nullptr;
    bool IsNeedToCloseDailyQuestsScreenOnGoTo = true;

    /// Null for an unknown id.
    static const QuestKind* Find(std::string_view id);
};
