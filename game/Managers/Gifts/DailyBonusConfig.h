#pragma once

#include "game/Managers/Gifts/BonusType.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

/// The gifts of the day and of the night, for each segment of players.
struct DailyBonusConfig : ConfigBase {
    struct Config {
        std::string SegmentId;  ///< or "Default"
        BonusType type = BonusType::Daily;
        int DailyBonusGems = 15;
        int HoursBeforeDailyReward = 2;  ///< nobody reads it
        int startHour = 0;
        int endHour = 23;  ///< the first local hour in which it can't be had any more

        RECORD(Config, SegmentId, type, DailyBonusGems, HoursBeforeDailyReward, startHour, endHour)
    };
    std::vector<Config> Configs;
    bool shouldBeShownPopupAtStartup = false;

    /// That of the segment, or else the default one; null when there is no such gift.
    const Config* GetConfigForSegment(std::string_view segmentId, BonusType type) const;
    const Config* GetCurrentConfig(BonusType type) const;

    RECORD_OF(DailyBonusConfig, ConfigBase, Configs, shouldBeShownPopupAtStartup)
};
