/*
 * Checks the settings of the card game, so that the deal, the final boxes and the price of another
 * card can work with them, and offers its levels to the shared rules as base pointers.
 */
#include "game/Managers/LuckyHand/LuckyHandConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

static const ConfigRecord<LuckyHandConfig> luckyHandRecord(LuckyHandConfig::Key, "Settings/BalanceConfig",
                                                           "LuckyHandConfig");

std::vector<const MetaGameLevel*> LuckyHandConfig::Levels() const {
    // The pointers lead into `levels`; resizing that list afterwards could leave them dangling.
    std::vector<const MetaGameLevel*> all;
    for (const LuckyHandLevelConfig& level : levels)
        all.push_back(&level);
    return all;
}

std::string LuckyHandConfig::FindFault() const {
    // The cards are dealt from these.
    if (HasNothing(availableRewards)) return "availableRewards are empty or have an invalid reward";
    const auto isSwipes = [](const Reward& reward) { return reward.currency == CurrencyType::Swipes; };
    if (std::ranges::all_of(availableRewards, isSwipes))
        return "availableRewards have only swipes, which are removed for players with unlimited swipes";
    // Each box takes a different entry of the shuffled list, so 3 boxes need at least 3 rewards.
    if (lootBoxesCount < 0 || static_cast<std::size_t>(lootBoxesCount) > lootBoxRewards.size())
        return "there are more boxes than can be filled";
    if (lootBoxesCount > 0 && HasNothing(lootBoxRewards)) return "there is an empty box";
    if (std::ranges::any_of(levels, [](const LuckyHandLevelConfig& level) { return level.failurePrice < 0; }))
        return "another card can't cost less than nothing";
    return MetaGameConfig::FindFault();
}
