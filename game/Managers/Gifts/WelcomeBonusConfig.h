#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Player/Gender.h"

#include <vector>

struct WelcomeBonusElement {
    Gender gender = Gender::None;  ///< whom the player would like to meet
    std::vector<Reward> rewards;   ///< boosters in hours

    RECORD(WelcomeBonusElement, gender, rewards)
};

/// The present for a new player. Without it, that is the gems of the general settings.
struct WelcomeBonusConfig : ConfigBase {
    static constexpr const char* Key = "welcome_bonus_config";

    bool isEnabled = false;
    std::vector<WelcomeBonusElement> bonusElements;

    /// Null when it is switched off, or has nothing for them.
    const std::vector<Reward>* TryGetRewards(Gender gender) const;

    RECORD_OF(WelcomeBonusConfig, ConfigBase, isEnabled, bonusElements)
};
