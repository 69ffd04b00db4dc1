#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

enum class DatingPassRewardType { Currency = 0, EpicCharacter = 1, UltimateCharacter = 2 };
DESCRIBE_ENUM(DatingPassRewardType, Currency, EpicCharacter, UltimateCharacter)

/// What lies on one level of a pass.
struct DatingPassReward {
    int qualityLevel = 0;  ///< above 0 it is a great one: it keeps its level in every period, and is announced
    DatingPassRewardType type = DatingPassRewardType::Currency;
    Reward currencyReward;

    bool IsGreat() const { return qualityLevel > 0; }
    friend bool operator==(const DatingPassReward&, const DatingPassReward&) = default;

    RECORD(DatingPassReward, qualityLevel, type, currencyReward)
};

/// What the two passes hold, and how long each of their periods is.
struct DatingPassConfig : ConfigBase, IValidation {
    static constexpr const char* Key = "dating_pass_config";

    struct Pass {
        std::string sku;
        float durationDays = 0;
        std::vector<int> pointsRequirements;  ///< of each level, on top of the one before it
        std::vector<DatingPassReward> rewards;

        /// What is wrong with it, or "".
        std::string FindFault() const;

        RECORD(Pass, sku, durationDays, pointsRequirements, rewards)
    };

    /// For a person of whom there is none left to meet.
    int epicCharacterReplacementGems = 0;
    int ultimateCharacterReplacementGems = 0;
    Pass crushPass;
    Pass lovePass;

    bool IsValid() const override;

    RECORD_OF(DatingPassConfig, ConfigBase, epicCharacterReplacementGems, ultimateCharacterReplacementGems, crushPass,
              lovePass)
};
