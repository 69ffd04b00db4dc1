#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Player/Gender.h"

#include <vector>

struct WelcomeBonusElement {
    Gender gender = Gender::None;  ///< the player's preferred gender
    std::vector<Reward> rewards;   ///< booster amounts are hours

    RECORD(WelcomeBonusElement, gender, rewards)
};

/// The present for a new player. Without this record, the present is `WelcomeBonusGems` of the general settings.
struct WelcomeBonusConfig : ConfigBase {
    static constexpr const char* Key = "welcome_bonus_config";

    bool isEnabled = false;
    std::vector<WelcomeBonusElement> bonusElements;

    /// Null when the record is disabled or has no entry for the gender.
    const std::vector<Reward>* TryGetRewards(Gender gender) const;

    RECORD_OF(WelcomeBonusConfig, ConfigBase, isEnabled, bonusElements)
};
