#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// A pack: one product that contains several epic and ultimate characters.
struct CharacterPackConfig {
    std::string sku;
    std::string ultimateTitleLocalizationKey;
    std::string epicTitleLocalizationKey;
    int maxUltimateCharactersAmount = 0;  ///< exceeded only when no epic ones are left
    int charactersAmount = 0;
    float discountSize = 0;   ///< percent
    Reward additionalReward;  ///< a booster counts in minutes

    RECORD(CharacterPackConfig, sku, ultimateTitleLocalizationKey, epicTitleLocalizationKey,
           maxUltimateCharactersAmount, charactersAmount, discountSize, additionalReward)
};

struct CharactersPacksConfig : ConfigBase {
    static constexpr const char* Key = "characters_packs_config";

    bool isEnabled = true;
    float appInstallLaunchDelayHours = 0;
    std::vector<CharacterPackConfig> characterPackConfigs;  ///< in the order in which they are shown

    RECORD_OF(CharactersPacksConfig, ConfigBase, isEnabled, appInstallLaunchDelayHours, characterPackConfigs)
};
