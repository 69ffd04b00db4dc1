/*
 * Picks the sale range that a percentage of matched stories has reached.
 */
#include "game/Managers/Deck/UnlimitedSwipesConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

static const ConfigRecord<UnlimitedSwipesConfig> record("unlimited_swipes_config", "Settings/BalanceConfig",
                                                        "UnlimitedSwipesConfig");

// The ranges may come in any order. With minimums of 0, 30 and 60, a percentage of 45 gives the
// one from 30; of equal minimums the last wins.
const UnlimitedSwipesRangeConfig* UnlimitedSwipesConfig::FindRange(int percentage) const {
    const UnlimitedSwipesRangeConfig* best = nullptr;
    for (const UnlimitedSwipesRangeConfig& range : rangeConfig)
        if (static_cast<float>(percentage) >= range.minValue && (!best || range.minValue >= best->minValue))
            best = &range;
    return best;
}
