/*
 * Finds a level of the sliding puzzle for a player with or without VIP and checks the configured
 * levels. The check goes from a day's list to its levels and on to their rewards; each step hands
 * the first fault up as a text, and an empty text means that none was found. The lookup needs a
 * list that isn't empty, which the check demands only of an enabled config.
 */
#include "game/MiniGames/SlidePuzzle/SlidePuzzleConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <fmt/format.h>

static const ConfigRecord<SlidePuzzleConfig> record("slide_puzzle_config", "Settings/MiniGamesConfigAsset",
                                                    "slidePuzzleConfig");

const SlidePuzzleConfig::Level& SlidePuzzleConfig::GetLevel(bool isVip, int levelIndex) const {
    // For an empty list max raises -1 to 0, so that clamp gets a valid range, and at() then
    // throws. With 3 levels, index 5 becomes 2 and -1 becomes 0.
    const int index = std::clamp(levelIndex, 0, std::max(GetLevelsCount(isVip) - 1, 0));
    if (index != levelIndex)
        Tirvo::LogError(fmt::format("Incorrect level index {}, vip = {}", levelIndex, isVip ? "True" : "False"));
    return GetConfig(isVip).levels.at(static_cast<std::size_t>(index));
}

bool SlidePuzzleConfig::IsValid(std::string& reason) const {
    reason.clear();
    // A disabled game passes whatever its lists contain.
    if (!isEnabled) return true;
    const auto findFaultOfRewards = [](const std::vector<Reward>& rewards, std::string_view name) -> std::string {
        if (rewards.empty()) return fmt::format("{} are empty", name);
        if (const std::string currency = FindRepeatedCurrency(rewards); !currency.empty())
            return fmt::format("{} have more than 1 reward of type {}", name, currency);
        if (std::ranges::any_of(rewards, [](Reward reward) { return reward.amount <= 0; }))
            return fmt::format("{} has rewards with amount set to 0 or less", name);
        return "";
    };
    const auto findFaultOfLevel = [&](const Level& level, const std::string& name) -> std::string {
        if (const std::string fault = findFaultOfRewards(level.rewards, name + " rewards"); !fault.empty())
            return fault;
        for (const auto& [side, size] : {std::pair("width", level.fieldWidth), {"height", level.fieldHeight}}) {
            if (size < 2) return fmt::format("{} {} must be at least 2. Current {}: {}", name, side, side, size);
            if (size > MostTilesToASide)
                return fmt::format("{} {} must be at most {}. Current {}: {}", name, side, MostTilesToASide, side,
                                   size);
        }
        if (level.timeSeconds < 1)
            return fmt::format("{} time must be positive. Current time: {}", name, level.timeSeconds);
        return "";
    };
    const auto findFault = [&](const DailyLevels& day, std::string_view name) -> std::string {
        if (day.levels.empty()) return fmt::format("{} are empty", name);
        if (day.levels.size() > MostLevels)
            return fmt::format("{} count if more than {}: {}", name, MostLevels, day.levels.size());
        // The names nest, so a fault reads like "Non vip levels level [0] width must be at least
        // 2. Current width: 1".
        for (std::size_t i = 0; i < day.levels.size(); ++i)
            if (const std::string fault = findFaultOfLevel(day.levels[i], fmt::format("{} level [{}]", name, i));
                !fault.empty())
                return fault;
        return findFaultOfRewards(day.streakRewards, fmt::format("{} streak rewards", name));
    };
    reason = findFault(nonVipPlayerGameConfig, "Non vip levels");
    // Checked only when the first list is fine, so that its fault isn't overwritten.
    if (reason.empty()) reason = findFault(vipPlayerGameConfig, "Vip levels");
    return reason.empty();
}
