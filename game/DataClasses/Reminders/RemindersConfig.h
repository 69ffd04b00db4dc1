#pragma once

#include "game/DataClasses/Reminders/ReminderType.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// The values of one type of reminder. The defaults also serve types without an entry.
struct ReminderConfig {
    ReminderType reminderType = ReminderType::QuestCompleted;
    bool enabled = true;
    float fireTimeoutSeconds = 1;  ///< delay before the plate
    float extendDisplayTimeSeconds = 0;

    RECORD(ReminderConfig, reminderType, enabled, fireTimeoutSeconds, extendDisplayTimeSeconds)
};

struct RemindersConfig : ConfigBase {
    std::vector<ReminderConfig> reminderConfigs{
        {.reminderType = ReminderType::CharacterOnline},
        {.reminderType = ReminderType::ChatInterrupted, .fireTimeoutSeconds = 15},
        {.reminderType = ReminderType::QuestCompleted}};
    float reminderShowSeconds = 2.5f;   ///< how long a plate stays once it has appeared
    float reminderTimeoutSeconds = 15;  ///< pause between two plates

    const ReminderConfig& GetReminderConfig(ReminderType type) const;

    RECORD_OF(RemindersConfig, ConfigBase, reminderConfigs, reminderShowSeconds, reminderTimeoutSeconds)
};

/// The values of the reminder that compares the gifts of some days with VIP.
struct SubscriptionReminderConfig : ConfigBase {
    int remindIntervalDays = 7;
    int boosterToGemsConversionRate = 3;

    RECORD_OF(SubscriptionReminderConfig, ConfigBase, remindIntervalDays, boosterToGemsConversionRate)
};
