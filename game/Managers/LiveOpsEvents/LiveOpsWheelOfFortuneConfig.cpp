/*
 * Registers one configuration type under two names, for the photo wheel and for the voice wheel,
 * and checks the spins in it. IsValid passes the groups to FindFault one after another, logs the
 * first fault and rejects the whole configuration because of it.
 */
#include "game/Managers/LiveOpsEvents/LiveOpsWheelOfFortuneConfig.h"

#include "game/Currencies/CurrenciesSettings.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

static const ConfigRecord<LiveOpsWheelOfFortuneConfig> photoRecord("live_ops_wheel_of_fortune_photo_config",
                                                                   "Settings/BalanceConfig",
                                                                   "LiveOpsWheelOfFortunePhotoConfig");
static const ConfigRecord<LiveOpsWheelOfFortuneConfig> voiceRecord("live_ops_wheel_of_fortune_voice_config",
                                                                   "Settings/BalanceConfig",
                                                                   "LiveOpsWheelOfFortuneVoiceConfig");

using Config = LiveOpsWheelOfFortuneConfig;

/// What is wrong with a group; empty when nothing is.
static std::string FindFault(const Config::SpinsGroup& group, std::size_t index, int multipleSpinsAmount) {
    if (group.paidSpinSinglePrice < 1)
        return fmt::format("paidSpinSinglePrice can't be zero or negative. Group {}, paidSpinSinglePrice = {}", index,
                           group.paidSpinSinglePrice);
    // With an amount of 1 or less no spins are sold together, so their common price may stay 0.
    if (multipleSpinsAmount >= 2 && group.paidSpinMultiplePrice < 1)
        return fmt::format(
            "paidSpinMultiplePrice can't be zero or negative when multiple spins are enabled. Group {}, "
            "paidSpinMultiplePrice = {}",
            index, group.paidSpinMultiplePrice);
    // A negative limit means unlimited, which ads and paid spins may be. Unlimited free spins
    // would also keep the wheel from ever offering the other two kinds.
    if (group.freeSpins.spinsLimit < 0)
        return fmt::format("Infinite free spins are not allowed. Group {}, spinsLimit = {}", index,
                           group.freeSpins.spinsLimit);
    for (const auto& [name, spins] :
         {std::pair("free", &group.freeSpins), {"ads", &group.adsSpins}, {"paid", &group.paidSpins}}) {
        // This holds for a kind with a spinsLimit of 0 too, so a kind that is switched off still
        // needs its full list of rewards.
        if (spins->rewards.size() != Config::WheelRewardsAmount)
            return fmt::format("Reward amount must be {}. Group {}, {} spins amount = {}", Config::WheelRewardsAmount,
                               index, name, spins->rewards.size());
        for (const RewardWithProbability& one : spins->rewards)
            if (!CurrenciesSettings::Has(one.reward.currency))
                return fmt::format("Reward currency doesn't exist. Group {}, {} spins", index, name);
    }
    return "";
}

// A configuration without groups passes, since the loop has nothing to check. The group number in
// the log counts from 0.
bool LiveOpsWheelOfFortuneConfig::IsValid() const {
    for (std::size_t i = 0; i < spinsForSolvency.size(); ++i) {
        const std::string fault = FindFault(spinsForSolvency[i], i, multipleSpinsAmount);
        if (fault.empty()) continue;
        Tirvo::LogError(fault, "LiveOpsWheelOfFortune.ConfigValidation");
        return false;
    }
    return true;
}
