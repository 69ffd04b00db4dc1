/*
 * Converts a reward of swipes to gems at the rate from the balance, and leaves the text forms to
 * Amounts and the JSON writer.
 */
#include "game/Currencies/Reward.h"

#include "engine/Core/RecordJson.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/Game.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/GameBalance.h"

Reward Reward::ConvertIfNeeded() const {
    // Other currencies return before the game balance is touched, so they don't need it to be
    // loaded.
    if (currency != CurrencyType::Swipes) return *this;
    return ConvertIfNeeded(Game::GameBalance()->GeneralSettings()->SwipesToGemsConversionCoeff);
}

Reward Reward::ConvertIfNeeded(int swipesToGemsConversionRate) const {
    if (currency != CurrencyType::Swipes || !RewardExtensions::AreSwipesUnlimited()) return *this;
    // The product is made in 64 bits, because 100000 swipes at a rate of 50000 give 5000000000,
    // which overflows an int before Clamp could limit it.
    return {CurrencyType::Gems, Amounts::Clamp(std::int64_t{amount} * swipesToGemsConversionRate)};
}

std::string Reward::GetFormattedReward(BoosterUnits boosterUnits) const {
    return Amounts::Format(*this, boosterUnits, "Tirvo");
}

std::string Reward::ToString() const {
    return WriteJson(*this);
}
