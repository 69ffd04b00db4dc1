#pragma once

#include "game/Managers/Gifts/BonusType.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

/// The daily and the night gift, for each segment of players.
struct DailyBonusConfig : ConfigBase {
    struct Config {
        std::string SegmentId;  ///< the id of a segment, or "Default"
        BonusType type = BonusType::Daily;
        int DailyBonusGems = 15;
        int HoursBeforeDailyReward = 2;  ///< unused
        int startHour = 0;
        int endHour = 23;  ///< the gift can be claimed until this hour begins

        RECORD(Config, SegmentId, type, DailyBonusGems, HoursBeforeDailyReward, startHour, endHour)
    };
    std::vector<Config> Configs;
    bool shouldBeShownPopupAtStartup = false;

    /// The gift for the segment, or else the default one. Null when neither is configured.
    const Config* GetConfigForSegment(std::string_view segmentId, BonusType type) const;
    const Config* GetCurrentConfig(BonusType type) const;

    RECORD_OF(DailyBonusConfig, ConfigBase, Configs, shouldBeShownPopupAtStartup)
};
