#pragma once

#include "game/Managers/LuckyHand/MetaGameConfig.h"

/// A kind of card: a reward, or a multiplier of all collected rewards.
struct RiskFreeLuckyHandReward {
    float probability = 0;  ///< a weight among those of its level
    bool isMultiplier = false;
    int multiplier = 0;
    Reward reward;  ///< a multiplier pays it when nothing is collected yet

    RECORD(RiskFreeLuckyHandReward, probability, isMultiplier, multiplier, reward)
};

struct RiskFreeLuckyHandLevelConfig : MetaGameLevel {
    int levelStartPrice = 0;         ///< not paid for the first level
    int multiplierAllowedRound = 0;  ///< the level's first round with multipliers
    std::vector<RiskFreeLuckyHandReward> rewards;

    RECORD_OF(RiskFreeLuckyHandLevelConfig, MetaGameLevel, levelStartPrice, multiplierAllowedRound, rewards)
};

struct RiskFreeLuckyHandConfig : MetaGameConfig {
    static constexpr const char* Key = "risk_free_lucky_hand_config";

    int freeResetLimit = 0;
    int paidResetPrice = 0;  ///< tokens for each restart after the free ones
    std::vector<RiskFreeLuckyHandLevelConfig> levels;

    std::vector<const MetaGameLevel*> Levels() const override;
    /// All different multipliers, the smallest first.
    std::vector<int> GetMultipliers() const;

    RECORD_OF(RiskFreeLuckyHandConfig, MetaGameConfig, freeResetLimit, paidResetPrice, levels)

protected:
    std::string FindFault() const override;
};
