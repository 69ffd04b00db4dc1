#pragma once

#include "game/Managers/LuckyHand/MetaGameConfig.h"

struct LuckyHandLevelConfig : MetaGameLevel {
    int failurePrice = 0;      ///< tokens for another card after the empty one
    int firstUnsafeRound = 0;  ///< the level's first round with an empty card

    RECORD_OF(LuckyHandLevelConfig, MetaGameLevel, failurePrice, firstUnsafeRound)
};

struct LuckyHandConfig : MetaGameConfig {
    static constexpr const char* Key = "lucky_hand_config";

    StoreData freeOffer;     ///< can be taken once an event
    int lootBoxesCount = 0;  ///< boxes for winning the last round
    std::vector<Reward> lootBoxRewards;
    std::vector<LuckyHandLevelConfig> levels;

    std::vector<const MetaGameLevel*> Levels() const override;

    RECORD_OF(LuckyHandConfig, MetaGameConfig, freeOffer, lootBoxesCount, lootBoxRewards, levels)

protected:
    std::string FindFault() const override;
};
