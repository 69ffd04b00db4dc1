/*
 * Searches and edits lists of rewards by currency. The searches take the first entry and treat
 * amounts of 0 or less as absent. The edits take the last entry, change the caller's own list and
 * return a reference to it.
 */
#include "game/Currencies/RewardExtensions.h"

#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"

#include <algorithm>
#include <iterator>

static std::vector<Reward>::iterator FindLast(std::vector<Reward>& rewards, CurrencyType currency) {
    const auto found = std::ranges::find(rewards.rbegin(), rewards.rend(), currency, &Reward::currency);
    // The base of a reverse iterator lies one behind the element it refers to, hence the step
    // back. For a match in the last place, base() is end().
    return found == rewards.rend() ? rewards.end() : std::prev(found.base());
}

std::optional<int> RewardExtensions::TryGetRewardAmount(const std::vector<Reward>& rewardsList, CurrencyType currency) {
    const auto found = std::ranges::find(rewardsList, currency, &Reward::currency);
    // Only the first entry decides: gems 0 followed by gems 5 gives no amount.
    if (found == rewardsList.end() || found->amount <= 0) return {};
    return found->amount;
}

bool RewardExtensions::HasReward(const std::vector<Reward>& rewardsList, CurrencyType currency) {
    return TryGetRewardAmount(rewardsList, currency).has_value();
}

bool RewardExtensions::HasAnyReward(const std::vector<Reward>& rewardsList) {
    return std::ranges::any_of(rewardsList, [](const Reward& reward) { return reward.amount > 0; });
}

bool RewardExtensions::AreSwipesUnlimited() {
    // While the manager doesn't exist, swipes count as limited.
    return Game::UnlimitedSwipesManager() && Game::UnlimitedSwipesManager()->HasUnlimitedSwipesBeenPaid();
}

std::vector<Reward>& RewardExtensions::ProcessConversion(std::vector<Reward>& rewards) {
    const auto swipes = FindLast(rewards, CurrencyType::Swipes);
    if (swipes == rewards.end() || swipes->amount <= 0 || !AreSwipesUnlimited()) return rewards;
    // Searched before the conversion, because the converted entry would otherwise be found as the
    // last gems itself. With gems 10, swipes 3 and a rate of 5, the swipes become 15 gems and the
    // list ends as gems 25.
    const auto gems = FindLast(rewards, CurrencyType::Gems);
    *swipes = swipes->ConvertIfNeeded();
    // Without other gems, the converted entry stays in its place as the gems of the list.
    if (gems == rewards.end()) return rewards;
    gems->amount = Amounts::Clamp(std::int64_t{gems->amount} + swipes->amount);
    // Erased last, because this invalidates `gems` when that entry stands behind the swipes.
    rewards.erase(swipes);
    return rewards;
}

std::vector<Reward>& RewardExtensions::RemoveSwipesIfNeed(std::vector<Reward>& rewards) {
    const auto swipes = FindLast(rewards, CurrencyType::Swipes);
    if (swipes != rewards.end() && AreSwipesUnlimited()) rewards.erase(swipes);
    return rewards;
}
