/*
 * Finds the daily or night gift for a segment of players, with the "Default" segment as the
 * fallback.
 */
#include "game/Managers/Gifts/DailyBonusConfig.h"

#include "game/Analytics/PlayerSegmentationManager.h"
#include "game/Game.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"

static const ConfigRecord<DailyBonusConfig> dailyBonusRecord("daily_bonus_config", "Settings/BalanceConfig",
                                                             "DailyBonus");
static constexpr std::string_view DefaultSegment = "Default";

const DailyBonusConfig::Config* DailyBonusConfig::GetConfigForSegment(std::string_view segmentId,
                                                                      BonusType type) const {
    // The fallback goes by type: a segment that configures only `Night` gets its `Daily` gift from
    // "Default". Among duplicates the first entry wins.
    for (const std::string_view segment : {segmentId, DefaultSegment})
        for (const Config& config : Configs)
            if (config.SegmentId == segment && config.type == type) return &config;
    return nullptr;
}

const DailyBonusConfig::Config* DailyBonusConfig::GetCurrentConfig(BonusType type) const {
    // Without a segmentation manager the player counts as "Default".
    const auto segments = Game::SegmentationManager();
    return GetConfigForSegment(segments ? std::string_view(segments->CurrentSegment().Id) : DefaultSegment, type);
}
