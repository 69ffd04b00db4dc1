#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// The rewards for completing a story. A booster's amount is in hours.
struct StoryCompletionRewardConfig : ConfigBase {
    std::vector<Reward> rewards;
    RECORD_OF(StoryCompletionRewardConfig, ConfigBase, rewards)

    static StoryCompletionRewardConfig CreateDefault();
    static const StoryCompletionRewardConfig& Current();
};
