#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// What a story gives, once, to who has played all of it. A booster counts in hours.
struct StoryCompletionRewardConfig : ConfigBase {
    std::vector<Reward> rewards;
    RECORD_OF(StoryCompletionRewardConfig, ConfigBase, rewards)

    static StoryCompletionRewardConfig CreateDefault();
    static const StoryCompletionRewardConfig& Current();
};
