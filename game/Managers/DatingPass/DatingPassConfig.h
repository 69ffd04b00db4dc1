#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

enum class DatingPassRewardType { Currency = 0, EpicCharacter = 1, UltimateCharacter = 2 };
DESCRIBE_ENUM(DatingPassRewardType, Currency, EpicCharacter, UltimateCharacter)

/// The reward of one level of a pass.
struct DatingPassReward {
    int qualityLevel = 0;  ///< above 0 it is highlighted, and keeps its level in every period
    DatingPassRewardType type = DatingPassRewardType::Currency;
    Reward currencyReward;

    bool IsGreat() const { return qualityLevel > 0; }
    friend bool operator==(const DatingPassReward&, const DatingPassReward&) = default;

    RECORD(DatingPassReward, qualityLevel, type, currencyReward)
};

/// The rewards of the two passes, and the lengths of their periods.
struct DatingPassConfig : ConfigBase, IValidation {
    static constexpr const char* Key = "dating_pass_config";

    struct Pass {
        std::string sku;
        float durationDays = 0;
        std::vector<int> pointsRequirements;  ///< of each level, on top of the one before it
        std::vector<DatingPassReward> rewards;

        /// What is wrong with the record; empty when nothing is.
        std::string FindFault() const;

        RECORD(Pass, sku, durationDays, pointsRequirements, rewards)
    };

    /// Given in place of a character when none is left to meet.
    int epicCharacterReplacementGems = 0;
    int ultimateCharacterReplacementGems = 0;
    Pass crushPass;
    Pass lovePass;

    bool IsValid() const override;

    RECORD_OF(DatingPassConfig, ConfigBase, epicCharacterReplacementGems, ultimateCharacterReplacementGems, crushPass,
              lovePass)
};
