/*
 * Registers the lucky drum's values under their key and reports unusable ones. `IsValid` logs what
 * `FindFault` returns, which is just the first fault: the general values are checked first, then
 * the groups in order, each with its rewards. An empty text stands for no fault at both levels.
 */
#include "game/Managers/MiniGames/LuckyChanceConfig.h"

#include "game/Currencies/CurrenciesSettings.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

static const ConfigRecord<LuckyChanceConfig> luckyChanceRecord(LuckyChanceConfig::Key, "Settings/BalanceConfig",
                                                               "LuckyChanceConfig");

static std::string FindFault(const LuckyChanceConfig::SpinGroup& group) {
    // A purchase of this group would pay nothing.
    if (group.spinRewards.empty()) return "Group has no rewards";
    for (const auto& [probability, reward] : group.spinRewards) {
        // Zero passes; only a negative value is refused.
        if (probability < 0) return "Reward probability can't be negative";
        if (reward.amount < 1) return "Reward amount is too small";
        if (!CurrenciesSettings::Has(reward.currency)) return "Reward currency doesn't exist";
        if (reward.currency == CurrencyType::Booster || reward.currency == CurrencyType::Swipes)
            return fmt::format("Unsupported currency type {}", NameOf(reward.currency));
    }
    return "";
}

/// The first fault of the values, or an empty text.
static std::string FindFault(const LuckyChanceConfig& config) {
    if (config.showAfterSessionsWithOneCharacter < 1) return "showAfterSessionsWithOneCharacter is too small";
    if (config.showAfterSessionsWithAnyCharacters < 1) return "showAfterSessionsWithAnyCharacters is too small";
    if (config.spinGroups.empty()) return "spinGroups are empty";
    for (std::size_t i = 0; i < config.spinGroups.size(); ++i) {
        const LuckyChanceConfig::SpinGroup& group = config.spinGroups[i];
        if (group.sku.empty()) return "Group sku is null or empty";
        // The last group is exempt because `LuckyChanceManager::GetActiveSpinGroup` falls back to
        // it however many spins were bought. With limits of 1, 0 and 0 the second group is
        // reported, as index 1; the third alone would pass.
        if (group.spinsPerDay <= 0 && i + 1 < config.spinGroups.size())
            return fmt::format("Group spins per day is too small. Group = {}, spinsPerDay = {}", i, group.spinsPerDay);
        // Calls the overload for a single group, whose text doesn't say which group it was.
        if (std::string fault = FindFault(group); !fault.empty()) return fault;
    }
    return "";
}

bool LuckyChanceConfig::IsValid() const {
    const std::string fault = FindFault(*this);
    if (!fault.empty()) Tirvo::LogError(fault, LogChannel);
    return fault.empty();
}
