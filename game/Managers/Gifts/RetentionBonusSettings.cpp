/*
 * Picks a bonus level by the length of an absence, and supplies four built-in levels.
 */
#include "game/Managers/Gifts/RetentionBonusSettings.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

static const ConfigRecord<RetentionBonusSettings> retentionBonusRecord("retention_bonus_config",
                                                                       "Settings/BalanceConfig", "RetentionBonus");

RetentionBonusSettings RetentionBonusSettings::CreateDefault() {
    RetentionBonusSettings settings;
    settings.RetentionBonusLevels = {{48, 40, 4}, {96, 80, 8}, {168, 140, 12}, {360, 300, 24}};
    return settings;
}

const RetentionBonusData* RetentionBonusSettings::FindLevel(TimeSpan absence) const {
    const auto& levels = RetentionBonusLevels;
    // The first level needs more than its hours, the others at least theirs.
    if (levels.empty() || absence.TotalHours() <= levels.front().MinHours) return nullptr;
    // The levels must be in ascending order, since the search stops at the first one not reached.
    // With `MinHours` of 10, 20 and 30, an absence of 25 hours stops at index 2 and gives index 1.
    std::size_t next = 1;
    while (next < levels.size() && absence.TotalHours() >= levels[next].MinHours)
        ++next;
    return &levels[next - 1];
}
