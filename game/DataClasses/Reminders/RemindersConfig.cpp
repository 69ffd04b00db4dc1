/*
 * Defines the records for reminders and for the subscription reminder, and finds the values of a
 * reminder type.
 */
#include "game/DataClasses/Reminders/RemindersConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

#include <algorithm>

static const ConfigRecord<RemindersConfig> reminders("reminders_config", "Settings/BalanceConfig", "RemindersConfig");
static const ConfigRecord<SubscriptionReminderConfig> subscriptionReminder("subscription_reminder_config",
                                                                           "Settings/BalanceConfig",
                                                                           "SubscriptionReminderConfig");

const ReminderConfig& RemindersConfig::GetReminderConfig(ReminderType type) const {
    // Static because a reference to it is returned. Its reminderType stays QuestCompleted
    // whichever type was asked for, so callers can't tell the type from the result.
    static const ReminderConfig usual;
    const auto found = std::ranges::find(reminderConfigs, type, &ReminderConfig::reminderType);
    return found == reminderConfigs.end() ? usual : *found;
}
