#pragma once

#include "engine/Core/Record.h"

/// The types of reminders. The numbers stand in the configuration.
enum class ReminderType {
    QuestCompleted = 0,
    CharacterOnline = 1,
    ChatInterrupted = 2,
    AchievementCompleted = 3,
    VipSubscription = 4,
    CashbackLiveOpsProgress = 5,
    CashbackLiveOpsCompleted = 6,
    DatingPassReward = 7,
};
DESCRIBE_ENUM(ReminderType, QuestCompleted, CharacterOnline, ChatInterrupted, AchievementCompleted, VipSubscription,
              CashbackLiveOpsProgress, CashbackLiveOpsCompleted, DatingPassReward)
