#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <optional>
#include <vector>

/// The rewards for completing a story. The list may be empty, but not missing. A booster's amount is in hours.
struct StoryCompletionRewardConfig : ConfigBase, IValidation {
    std::optional<std::vector<Reward>> rewards;

    bool IsValid() const override { return rewards.has_value(); }

    RECORD_OF(StoryCompletionRewardConfig, ConfigBase, rewards)

    static StoryCompletionRewardConfig CreateDefault();
    static const StoryCompletionRewardConfig& Current();
};
