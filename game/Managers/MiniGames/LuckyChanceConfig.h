#pragma once

#include "game/Currencies/RewardWithProbability.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

/// The values of the lucky drum, a paid spin that is offered after chat sessions and dates.
struct LuckyChanceConfig : ConfigBase, IValidation {
    static constexpr const char* Key = "lucky_chance";
    static constexpr const char* LogChannel = "LuckyChanceConfig validation";

    /// A store product and the rewards on its drum.
    struct SpinGroup {
        int spinsPerDay = 1;  ///< after so many the next group is offered; not read for the last one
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
