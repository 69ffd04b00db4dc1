/*
 * Holds the levels and the streak prize of the pairs game twice, for players with VIP and for the
 * others, and picks one of the two by a flag.
 */
#pragma once

#include "game/MiniGames/GameTypeConfig.h"

struct MatchingPairsConfig : GameTypeConfig {
    struct LevelConfig {
        int gameFieldWidth = 0;
        int gameFieldHeight = 0;
        float secondsToPass = 0;
        std::vector<Reward> rewards;

        // Also the number of different pictures: a field of 4 by 5 has 20 tiles and needs 10.
        // IsValid refuses odd fields, where the halving would drop a tile.
        int PairsCount() const { return gameFieldWidth * gameFieldHeight / 2; }

        RECORD(LevelConfig, gameFieldWidth, gameFieldHeight, secondsToPass, rewards)
    };
    struct GameConfig {
        std::vector<LevelConfig> levelConfigs;
        std::vector<Reward> streakReward;

        RECORD(GameConfig, levelConfigs, streakReward)
    };

    GameConfig nonVipPlayerGameConfig;
    GameConfig vipPlayersGameConfig;

    /// An index outside the list gives the nearest level, and is logged.
    const LevelConfig& GetLevel(bool isForVip, int levelIndex) const;

    using GameTypeConfig::IsValid;
    const char* LogChannel() const override { return "MatchingPairsConfig"; }
    bool IsValid(std::string& reason) const override;
    int GetCharactersCountToLoad(bool isForVip, int levelIndex) const override;
    int GetLevelsCount(bool isForVip) const override;
    const std::vector<Reward>& GetStreakReward(bool isForVip) const override;
    const std::vector<Reward>& GetLevelReward(bool isForVip, int levelIndex) const override;

    RECORD_OF(MatchingPairsConfig, GameTypeConfig, nonVipPlayerGameConfig, vipPlayersGameConfig)

private:
    // Gives a reference into this record, so the levels and rewards handed out by the getters live
    // only as long as the record does.
    const GameConfig& GetConfig(bool isForVip) const {
        return isForVip ? vipPlayersGameConfig : nonVipPlayerGameConfig;
    }
};
