/*
 * Registers the welcome bonus record and finds the rewards for a gender. The first matching
 * element wins, and the returned pointer refers into this configuration, so it mustn't outlive it.
 */
#include "game/Managers/Gifts/WelcomeBonusConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

#include <algorithm>

static const ConfigRecord<WelcomeBonusConfig> welcomeBonusRecord(WelcomeBonusConfig::Key, "Settings/BalanceConfig",
                                                                 "WelcomeBonusConfig");

const std::vector<Reward>* WelcomeBonusConfig::TryGetRewards(Gender gender) const {
    const auto found = std::ranges::find(bonusElements, gender, &WelcomeBonusElement::gender);
    return isEnabled && found != bonusElements.end() ? &found->rewards : nullptr;
}
