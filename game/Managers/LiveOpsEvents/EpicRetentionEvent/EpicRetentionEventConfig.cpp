/*
 * Registers the settings of the retention event under their key and gives them built-in defaults,
 * a validity check and an upper limit for time spans.
 */
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

static const ConfigRecord<EpicRetentionEventConfig> retentionRecord(EpicRetentionEventConfig::Key,
                                                                    "Settings/BalanceConfig",
                                                                    "EpicRetentionEventConfig");

EpicRetentionEventConfig EpicRetentionEventConfig::CreateDefault() {
    // Fields that aren't set below keep their initial values: there is no delay after the install,
    // and a failed day resets the streak.
    EpicRetentionEventConfig config;
    config.sku = "com.brakvold.halvoria.save_progress_for_exclusive_character";
    config.questTargetCount = 7;
    config.streakTargetCount = 5;
    config.eventTimeoutDays = 7;
    config.holdDurationHours = 24;
    config.notifyBeforeDayEndsHours = 8;
    return config;
}

TimeSpan EpicRetentionEventConfig::Hours(float hours) {
    // A hundred years of 365 days: 100 * 365 * 24 = 876,000 hours. Shorter times pass unchanged.
    constexpr float century = 876'000;
    return TimeSpan::Hours(std::min(hours, century));
}

/// The targets must be positive, or the character would be won without a quest.
bool EpicRetentionEventConfig::IsValid() const {
    const bool isValid = questTargetCount > 0 && streakTargetCount > 0 && eventTimeoutDays >= 0 &&
                         holdDurationHours >= 0 && delayAfterInstallHours >= 0 && notifyBeforeDayEndsHours >= 0;
    if (!isValid) Tirvo::LogError("The targets must be above zero, and no time below zero", "EpicRetentionEvent");
    return isValid;
}
