#pragma once

#include "game/Currencies/RewardWithProbability.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

/// The paid turn after a good talk: what it costs, what it brings, and how often it is offered.
struct LuckyChanceConfig : ConfigBase, IValidation {
    static constexpr const char* Key = "lucky_chance";
    static constexpr const char* LogChannel = "LuckyChanceConfig validation";

    /// One product, and what is on its drum. A booster is in minutes.
    struct SpinGroup {
        int spinsPerDay = 1;  ///< then the next group is offered; the last one is always there
        std::string sku;
        std::vector<RewardWithProbability> spinRewards;
        RECORD(SpinGroup, spinsPerDay, sku, spinRewards)
    };

    std::vector<SpinGroup> spinGroups;
    int showAfterSessionsWithOneCharacter = 2;
    int showAfterSessionsWithAnyCharacters = 5;
    float nextChanceDelayMinutes = 15;

    bool IsValid() const override;

    RECORD_OF(LuckyChanceConfig, ConfigBase, spinGroups, showAfterSessionsWithOneCharacter,
              showAfterSessionsWithAnyCharacters, nextChanceDelayMinutes)
};
