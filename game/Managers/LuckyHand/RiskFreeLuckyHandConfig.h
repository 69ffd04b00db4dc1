#pragma once

#include "game/Managers/LuckyHand/MetaGameConfig.h"

/// A kind of card: a reward, or a multiplier of everything so far.
struct RiskFreeLuckyHandReward {
    float probability = 0;  ///< a weight among those of its level
    bool isMultiplier = false;
    int multiplier = 0;
    Reward reward;  ///< a multiplier may have one, too, for when there is nothing to multiply

    RECORD(RiskFreeLuckyHandReward, probability, isMultiplier, multiplier, reward)
};

struct RiskFreeLuckyHandLevelConfig : MetaGameLevel {
    int levelStartPrice = 0;         ///< not asked for the first one
    int multiplierAllowedRound = 0;  ///< from this round of the level on
    std::vector<RiskFreeLuckyHandReward> rewards;

    RECORD_OF(RiskFreeLuckyHandLevelConfig, MetaGameLevel, levelStartPrice, multiplierAllowedRound, rewards)
};

struct RiskFreeLuckyHandConfig : MetaGameConfig {
    static constexpr const char* Key = "risk_free_lucky_hand_config";

    int freeResetLimit = 0;
    int paidResetPrice = 0;  ///< of each restart after those
    std::vector<RiskFreeLuckyHandLevelConfig> levels;

    std::vector<const MetaGameLevel*> Levels() const override;
    /// Each of them once, the smallest first.
    std::vector<int> GetMultipliers() const;

    RECORD_OF(RiskFreeLuckyHandConfig, MetaGameConfig, freeResetLimit, paidResetPrice, levels)

protected:
    std::string FindFault() const override;
};
