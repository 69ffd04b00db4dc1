/*
 * Draws a spin's result from a single random fraction and checks the values behind it. The prizes
 * take their shares of the range from 0 to 1 in list order, then comes the free spin, and what is
 * left is a loss. `FindFault` also limits the average return.
 */
#include "game/Managers/MiniGames/SlotMachineConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Dice.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

static const ConfigRecord<SlotMachineConfig> slotMachineRecord(SlotMachineConfig::Key, "Settings/BalanceConfig",
                                                               "SlotMachineConfig");

static constexpr float MostReturned = 0.98f;

SlotMachineConfig::Result SlotMachineConfig::GetRandomReward() const {
    return GetRewardAt(Dice::Fraction());
}

// With prizes at 0.3 and 0.2 and a free spin at 0.1, the fraction 0.35 becomes 0.05 after the
// first prize and wins the second, place 2. 0.55 leaves 0.05 after both: a free spin. 0.7 leaves
// 0.2: a loss.
SlotMachineConfig::Result SlotMachineConfig::GetRewardAt(float fraction) const {
    int place = 1;
    for (const Reward& reward : rewards) {
        if (fraction < reward.probability) return {false, reward.multiplier, place};
        fraction -= reward.probability;
        ++place;
    }
    if (fraction < freeSpinProbability) return {true, 0, Result::FreeSpin};
    return {};
}

// A free spin repeats the stake, so its chance scales up the plain sum: 0.72 with a free spin
// chance of 0.2 gives 0.72 / 0.8 = 0.9.
float SlotMachineConfig::GetReturnToPlayerValue() const {
    float sum = 0;
    for (const Reward& reward : rewards)
        sum += reward.probability * static_cast<float>(reward.multiplier);
    return sum / (1 - freeSpinProbability);
}

/// The first fault of the values, or an empty text.
static std::string FindFault(const SlotMachineConfig& config) {
    // Has to come first: a chance of 1 would make the next step divide by zero.
    if (config.freeSpinProbability < 0 || config.freeSpinProbability >= 1) return "freeSpinProbability is invalid";
    const float returned = config.GetReturnToPlayerValue();
    if (returned > MostReturned) return fmt::format("Return to player value is too high: {}", returned);
    if (config.rewards.size() != SlotMachineConfig::RewardTypes) return "Design only allows for 6 reward types";
    if (config.spinsPerDay <= 0) return "spinsPerDay can't be 0 or negative";
    if (config.initialStakePercent <= 0) return "initialStakePercent can't be 0 or negative";
    if (config.maxInitialStake <= 0) return "maxInitialStake can't be 0 or negative";
    int before = 1;
    for (const SlotMachineConfig::Reward& reward : config.rewards) {
        if (reward.multiplier < 1) return "Multipliers need to be 1 or higher";
        // Compares with the multiplier before and stores this one for the next round; equal
        // neighbours pass.
        if (reward.multiplier < std::exchange(before, reward.multiplier))
            return "Multipliers need to go from low to high";
    }
    return "";
}

bool SlotMachineConfig::IsValid() const {
    const std::string fault = FindFault(*this);
    if (!fault.empty()) Tirvo::LogError(fault, "Tirvo");
    return fault.empty();
}
