#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// The prizes and chances of "Three alike".
struct SlotMachineConfig : ConfigBase, IValidation {
    static constexpr const char* Key = "slot_machine_config";
    static constexpr std::size_t RewardTypes = 6;

    struct Reward {
        int multiplier = 0;  ///< times the stake
        float probability = 0;
        RECORD(Reward, multiplier, probability)
    };

    /// The result of a spin, at which the drums stop.
    struct Result {
        static constexpr int FreeSpin = 0;
        static constexpr int Loss = -1;

        bool isFreeSpin = false;
        int multiplier = 0;
        int resultIndex = Loss;  ///< from 1 on, the prize's place in `rewards`
    };

    float delayAfterInstallHours = 0;
    int spinsPerDay = 0;
    float initialStakePercent = 0;  ///< share of the player's gems, from 0 to 1
    int maxInitialStake = 0;
    std::vector<Reward> rewards;  ///< by rising multiplier
    float freeSpinProbability = 0;

    Result GetRandomReward() const;
    /// The result for a random fraction from 0 to 1.
    Result GetRewardAt(float fraction) const;
    /// The share of the stakes that players win back on average.
    float GetReturnToPlayerValue() const;
    bool IsValid() const override;

    RECORD_OF(SlotMachineConfig, ConfigBase, delayAfterInstallHours, spinsPerDay, initialStakePercent, maxInitialStake,
              rewards, freeSpinProbability)
};
