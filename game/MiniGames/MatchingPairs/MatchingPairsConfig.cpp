/*
 * Answers questions about the levels and prizes of the pairs game, and checks its values. The
 * getters pick the VIP or the other half of the values, and questions about a single level go
 * through GetLevel, which corrects the index. The check stops at the first fault and passes its
 * text up as the reason, so an empty text stands for a valid record.
 */
#include "game/MiniGames/MatchingPairs/MatchingPairsConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <fmt/format.h>

static const ConfigRecord<MatchingPairsConfig> record("matching_pairs_config", "Settings/MiniGamesConfigAsset",
                                                      "matchingPairsConfig");

const MatchingPairsConfig::LevelConfig& MatchingPairsConfig::GetLevel(bool isForVip, int levelIndex) const {
    const std::vector<LevelConfig>& levels = GetConfig(isForVip).levelConfigs;
    // The inner max keeps the upper bound at 0 for an empty list, because clamp needs its bounds
    // in order; at() then throws for such a list. With 5 levels, index 7 becomes 4 and -1 becomes
    // 0.
    const int index = std::clamp(levelIndex, 0, std::max(GetLevelsCount(isForVip) - 1, 0));
    if (index != levelIndex)
        Tirvo::LogError(fmt::format("Level index is out of range of levelConfigs from {}PlayerGameConfig! Index "
                                    "corrected from {} to {}.",
                                    isForVip ? "vip" : "nonVip", levelIndex, index),
                        LogChannel());
    return levels.at(static_cast<std::size_t>(index));
}

int MatchingPairsConfig::GetCharactersCountToLoad(bool isForVip, int levelIndex) const {
    return GetLevel(isForVip, levelIndex).PairsCount();
}

int MatchingPairsConfig::GetLevelsCount(bool isForVip) const {
    return static_cast<int>(GetConfig(isForVip).levelConfigs.size());
}

const std::vector<Reward>& MatchingPairsConfig::GetStreakReward(bool isForVip) const {
    return GetConfig(isForVip).streakReward;
}

const std::vector<Reward>& MatchingPairsConfig::GetLevelReward(bool isForVip, int levelIndex) const {
    return GetLevel(isForVip, levelIndex).rewards;
}

bool MatchingPairsConfig::IsValid(std::string& reason) const {
    const auto findFaultOfLevel = [](const LevelConfig& level, std::size_t index) -> std::string {
        const auto [least, most] = std::minmax(level.gameFieldWidth, level.gameFieldHeight);
        // Checking the sides first keeps the product below within 100 * 100 = 10000, so it can't
        // overflow.
        if (least < 1 || most > MostTilesToASide)
            return fmt::format("In level config with index {} game field size is out of range.", index);
        // Each picture takes two tiles, so 3 by 3 is refused while 3 by 4 gives 6 pairs.
        if (level.gameFieldWidth * level.gameFieldHeight % 2 != 0)
            return fmt::format("In level config with index {} game field size is odd.", index);
        if (level.rewards.empty()) return fmt::format("In level config with index {} rewards is null or empty.", index);
        if (const std::string currency = FindRepeatedCurrency(level.rewards); !currency.empty())
            return fmt::format("Level config with index {} have more than 1 reward of type {}.", index, currency);
        return "";
    };
    const auto findFault = [&](const GameConfig& game, std::string_view tier) -> std::string {
        if (game.levelConfigs.empty())
            return fmt::format("Level configs in {}PlayerGameConfig is null or empty.", tier);
        for (std::size_t i = 0; i < game.levelConfigs.size(); ++i)
            if (const std::string fault = findFaultOfLevel(game.levelConfigs[i], i); !fault.empty())
                return fmt::format("Invalid {}PlayerGameConfig! {}", tier, fault);
        if (game.streakReward.empty())
            return fmt::format("Streak reward in {}PlayerGameConfig is null or empty.", tier);
        if (const std::string currency = FindRepeatedCurrency(game.streakReward); !currency.empty())
            return fmt::format("Streak reward in {}PlayerGameConfig have more than 1 reward of type {}.", tier,
                               currency);
        return "";
    };
    reason = findFault(nonVipPlayerGameConfig, "nonVip");
    // The VIP values are checked only when the others have no fault, so one reason is reported at
    // a time.
    if (reason.empty()) reason = findFault(vipPlayersGameConfig, "vip");
    return reason.empty();
}
