#pragma once

#include "engine/Core/Date.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>

struct EpicRetentionEventConfig : ConfigBase, IValidation {
    static constexpr const char* Key = "epic_retention_event_config";

    std::string sku;  ///< the product that restores a missed day
    int questTargetCount = 0;
    int streakTargetCount = 0;
    float eventTimeoutDays = 0;
    float holdDurationHours = 0;
    float delayAfterInstallHours = 0;
    bool resetStreakOnFail = true;
    float notifyBeforeDayEndsHours = 0;  ///< before local midnight

    static EpicRetentionEventConfig CreateDefault();
    bool IsValid() const override;
    /// One of the times above. Limited, because the studio may stop the event with a time that is too long for a date.
    static TimeSpan Hours(float hours);

    RECORD_OF(EpicRetentionEventConfig, ConfigBase, sku, questTargetCount, streakTargetCount, eventTimeoutDays,
              holdDurationHours, delayAfterInstallHours, resetStreakOnFail, notifyBeforeDayEndsHours)
};
