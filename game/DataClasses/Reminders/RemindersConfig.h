#pragma once

#include "game/DataClasses/Reminders/ReminderType.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// How one type of reminders behaves; as here where the configuration has nothing to say.
struct ReminderConfig {
    ReminderType reminderType = ReminderType::QuestCompleted;
    bool enabled = true;
    float fireTimeoutSeconds = 1;  ///< from what happened to the earliest plate
    float extendDisplayTimeSeconds = 0;

    RECORD(ReminderConfig, reminderType, enabled, fireTimeoutSeconds, extendDisplayTimeSeconds)
};

struct RemindersConfig : ConfigBase {
    std::vector<ReminderConfig> reminderConfigs{
        {.reminderType = ReminderType::CharacterOnline},
        {.reminderType = ReminderType::ChatInterrupted, .fireTimeoutSeconds = 15},
        {.reminderType = ReminderType::QuestCompleted}};
    float reminderShowSeconds = 2.5f;   ///< how long a plate stays once it has appeared
    float reminderTimeoutSeconds = 15;  ///< from one plate to the next

    const ReminderConfig& GetReminderConfig(ReminderType type) const;

    RECORD_OF(RemindersConfig, ConfigBase, reminderConfigs, reminderShowSeconds, reminderTimeoutSeconds)
};

/// What the gifts of some days brought, compared with VIP.
struct SubscriptionReminderConfig : ConfigBase {
    int remindIntervalDays = 7;
    int boosterToGemsConversionRate = 3;

    RECORD_OF(SubscriptionReminderConfig, ConfigBase, remindIntervalDays, boosterToGemsConversionRate)
};
