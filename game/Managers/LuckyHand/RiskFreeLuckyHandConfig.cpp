/*
 * Registers the config under its key and adds the checks that its dealing of cards relies on.
 * `Levels` hands the levels to the shared checks in `MetaGameConfig::FindFault`, which run after
 * the ones here. `GetMultipliers` gathers the factors of all levels into one list.
 */
#include "game/Managers/LuckyHand/RiskFreeLuckyHandConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

#include <set>

static const ConfigRecord<RiskFreeLuckyHandConfig> riskFreeLuckyHandRecord(RiskFreeLuckyHandConfig::Key,
                                                                           "Settings/BalanceConfig",
                                                                           "RiskFreeLuckyHandConfig");

// The pointers lead into `levels`, so they hold only as long as that vector isn't changed.
std::vector<const MetaGameLevel*> RiskFreeLuckyHandConfig::Levels() const {
    std::vector<const MetaGameLevel*> all;
    for (const RiskFreeLuckyHandLevelConfig& level : levels)
        all.push_back(&level);
    return all;
}

std::vector<int> RiskFreeLuckyHandConfig::GetMultipliers() const {
    // The set sorts and drops repeats: 3, 2, 3 becomes 2, 3.
    std::set<int> multipliers;
    for (const RiskFreeLuckyHandLevelConfig& level : levels)
        for (const RiskFreeLuckyHandReward& card : level.rewards)
            if (card.isMultiplier) multipliers.insert(card.multiplier);
    return {multipliers.begin(), multipliers.end()};
}

std::string RiskFreeLuckyHandConfig::FindFault() const {
    if (paidResetPrice < 0) return "a restart can't cost less than nothing";
    for (const RiskFreeLuckyHandLevelConfig& level : levels) {
        if (level.levelStartPrice < 0) return "a level can't cost less than nothing";
        bool hasPlainCard = false;
        for (const RiskFreeLuckyHandReward& card : level.rewards) {
            // A multiplier may come without a reward; once it names an amount, that must be a
            // valid prize like any other.
            const bool isMultiplierAlone = card.isMultiplier && card.reward.amount == 0;
            if (!(isMultiplierAlone || IsPrize(card.reward)) || card.multiplier < 0)
                return "a card has neither a valid reward nor a valid multiplier";
            hasPlainCard |= !card.isMultiplier && card.reward.currency != CurrencyType::Swipes;
        }
        // `Draw` can leave out both multipliers and swipes, and this card is what then remains to
        // be drawn.
        if (!hasPlainCard) return "a level needs a card that is neither a multiplier nor swipes";
    }
    return MetaGameConfig::FindFault();
}
