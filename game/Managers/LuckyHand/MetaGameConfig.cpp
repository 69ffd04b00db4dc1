/*
 * Checks the values that the card games share. `IsValid` asks the virtual `FindFault` and logs the
 * first fault it returns. A derived config such as `RiskFreeLuckyHandConfig` tests its own fields
 * first and then calls this version, which sees the levels only through `Levels()`.
 */
#include "game/Managers/LuckyHand/MetaGameConfig.h"

#include "game/Currencies/CurrenciesSettings.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>

// Larger numbers can only be a mistake.
static constexpr std::size_t MostLevels = 100;
static constexpr int MostRounds = 1000;

bool MetaGameConfig::IsPrize(const Reward& reward) {
    return reward.amount > 0 && CurrenciesSettings::Has(reward.currency);
}

// One bad entry is enough: a list with a valid reward and one of amount 0 counts as nothing.
bool MetaGameConfig::HasNothing(const std::vector<Reward>& rewards) {
    return rewards.empty() || !std::ranges::all_of(rewards, IsPrize);
}

std::string MetaGameConfig::FindFault() const {
    if (sessionStartPrice < 0) return "a game can't cost less than nothing";
    const std::vector<const MetaGameLevel*> levels = Levels();
    if (levels.empty() || levels.size() > MostLevels) return "there are no levels, or too many";
    for (int number = 1; const MetaGameLevel* level : levels) {
        // A level's number minus one serves as its index in the list, so the numbers 1, 3 are
        // refused at the second level.
        if (level->levelNumber != number++) return "the levels aren't numbered 1, 2, 3";
        if (level->roundsCount < 1 || level->roundsCount > MostRounds) return "a level has no rounds, or too many";
    }
    return "";
}

bool MetaGameConfig::IsValid() const {
    const std::string fault = FindFault();
    if (!fault.empty()) Tirvo::LogError("A card game's values are refused: " + fault, "MetaGameConfig");
    return fault.empty();
}
