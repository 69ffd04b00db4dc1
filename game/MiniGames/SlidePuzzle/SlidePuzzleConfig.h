/*
 * Holds the daily levels and prizes of the sliding puzzle in two sets, one for VIPs and one for
 * other players. The overrides answer the general questions about a game type by picking a set
 * with GetConfig, so both kinds of player go through the same code.
 */
#pragma once

#include "game/MiniGames/GameTypeConfig.h"

struct SlidePuzzleConfig : GameTypeConfig {
    static constexpr int MostLevels = 7;  ///< of a day

    struct Level {
        // Counted in tiles; one place of the field stays empty.
        int fieldWidth = 0;
        int fieldHeight = 0;
        int timeSeconds = 0;
        std::vector<Reward> rewards;

        RECORD(Level, fieldWidth, fieldHeight, timeSeconds, rewards)
    };
    struct DailyLevels {
        std::vector<Level> levels;
        std::vector<Reward> streakRewards;

        RECORD(DailyLevels, levels, streakRewards)
    };

    DailyLevels nonVipPlayerGameConfig;
    DailyLevels vipPlayerGameConfig;
    int startImageShowTimeSeconds = 0;  ///< how long the whole picture is shown before it is shuffled

    const DailyLevels& GetConfig(bool isVip) const { return isVip ? vipPlayerGameConfig : nonVipPlayerGameConfig; }
    /// An index outside the list gives the nearest level, and is logged.
    const Level& GetLevel(bool isVip, int levelIndex) const;

    using GameTypeConfig::IsValid;
    const char* LogChannel() const override { return "SlidePuzzleConfig"; }
    bool IsValid(std::string& reason) const override;
    // One picture is enough for any level, as all tiles show parts of it.
    int GetCharactersCountToLoad(bool, int) const override { return 1; }
    // Signed, so that count - 1 is -1 for an empty list instead of wrapping around.
    int GetLevelsCount(bool isVip) const override { return static_cast<int>(GetConfig(isVip).levels.size()); }
    const std::vector<Reward>& GetStreakReward(bool isVip) const override { return GetConfig(isVip).streakRewards; }
    const std::vector<Reward>& GetLevelReward(bool isVip, int levelIndex) const override {
        return GetLevel(isVip, levelIndex).rewards;
    }

    RECORD_OF(SlidePuzzleConfig, GameTypeConfig, nonVipPlayerGameConfig, vipPlayerGameConfig, startImageShowTimeSeconds)
};
