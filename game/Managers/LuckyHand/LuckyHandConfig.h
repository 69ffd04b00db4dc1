#pragma once

#include "game/Managers/LuckyHand/MetaGameConfig.h"

struct LuckyHandLevelConfig : MetaGameLevel {
    int failurePrice = 0;      ///< for another card after the one that holds nothing
    int firstUnsafeRound = 0;  ///< from this round of the level on there is one

    RECORD_OF(LuckyHandLevelConfig, MetaGameLevel, failurePrice, firstUnsafeRound)
};

struct LuckyHandConfig : MetaGameConfig {
    static constexpr const char* Key = "lucky_hand_config";

    StoreData freeOffer;     ///< once an event
    int lootBoxesCount = 0;  ///< for who plays to the end
    std::vector<Reward> lootBoxRewards;
    std::vector<LuckyHandLevelConfig> levels;

    std::vector<const MetaGameLevel*> Levels() const override;

    RECORD_OF(LuckyHandConfig, MetaGameConfig, freeOffer, lootBoxesCount, lootBoxRewards, levels)

protected:
    std::string FindFault() const override;
};
