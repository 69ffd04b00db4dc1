/*
 * Decides whether the configuration of the two passes can be used, and logs the first thing that
 * is wrong with it. IsValid checks the replacement gems, then hands each pass to Check, which asks
 * Pass::FindFault, which in turn goes through the rewards. A fault travels as a text, and an empty
 * text means that there is none. DatingPassManager also calls FindFault on the configuration kept
 * in a save.
 */
#include "game/Managers/DatingPass/DatingPassConfig.h"

#include "game/Currencies/CurrenciesSettings.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

static const ConfigRecord<DatingPassConfig> datingPassRecord(DatingPassConfig::Key, "Settings/BalanceConfig",
                                                             "DatingPassConfig");

static std::string FindRewardFault(const DatingPassReward& reward, std::size_t index) {
    using enum CurrencyType;
    const auto [currency, amount] = reward.currencyReward;
    if (reward.qualityLevel < 0) return fmt::format("reward [{}] quality must be 0 or positive", index);
    // For a character reward currencyReward is ignored, so the checks of currency and amount below
    // don't apply.
    if (reward.type != DatingPassRewardType::Currency) return "";
    if (!CurrenciesSettings::Has(currency)) return fmt::format("Currency doesn't exist in reward [{}]", index);
    if (reward.IsGreat() && currency != Gems)
        return fmt::format("Currency reward with high quality [{}] must have gems as a currency", index);
    if (currency == Booster || currency == LuckyToken || currency == RiskFreeLuckyToken)
        return fmt::format("Unsupported currency in reward [{}]: {}", index, NameOf(currency));
    if (amount < 1) return fmt::format("Currency reward amount must be positive in reward [{}]", index);
    return "";
}

std::string DatingPassConfig::Pass::FindFault() const {
    if (sku.empty()) return "sku can't be empty";
    // Written as a negation so that NaN is refused too; durationDays <= 0 would let it through.
    if (!(durationDays > 0)) return "durationDays must be positive";
    if (pointsRequirements.empty()) return "pointsRequirements can't be null or empry";
    if (rewards.size() != pointsRequirements.size())
        return "pointsRequirements and rewards must have an equal amount of elements";
    // The first level has to be reached with no points at all, as in 0, 3, 5.
    if (pointsRequirements[0] != 0) return "First pointsRequirements element must be 0";
    for (std::size_t i = 1; i < pointsRequirements.size(); ++i)
        if (pointsRequirements[i] < 1) return fmt::format("pointsRequirements element [{}] must be positive", i);
    for (std::size_t i = 0; i < rewards.size(); ++i)
        if (std::string fault = FindRewardFault(rewards[i], i); !fault.empty()) return fault;
    return "";
}

static bool Check(const DatingPassConfig::Pass& pass, const char* name) {
    const std::string fault = pass.FindFault();
    if (fault.empty()) return true;
    Tirvo::LogError(fault, fmt::format("DatingPassConfig.{}Pass", name));
    Tirvo::LogError(fmt::format("{} pass config is invalid", name), "DatingPassConfig");
    return false;
}

bool DatingPassConfig::IsValid() const {
    const char* fault = epicCharacterReplacementGems < 1       ? "epicCharacterReplacementGems must be positive"
                        : ultimateCharacterReplacementGems < 1 ? "ultimateCharacterReplacementGems must be positive"
                                                               : nullptr;
    if (fault) Tirvo::LogError(fault, "DatingPassConfig");
    // Stops at the first failure, so a broken crush pass leaves the faults of the love pass
    // unlogged.
    return !fault && Check(crushPass, "Crush") && Check(lovePass, "Love");
}
