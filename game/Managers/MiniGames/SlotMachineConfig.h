#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// "Three alike": its prizes and its chances.
struct SlotMachineConfig : ConfigBase, IValidation {
    static constexpr const char* Key = "slot_machine_config";
    static constexpr std::size_t RewardTypes = 6;

    struct Reward {
        int multiplier = 0;  ///< of the stake
        float probability = 0;
        RECORD(Reward, multiplier, probability)
    };

    /// What the drums will stop at.
    struct Result {
        static constexpr int FreeSpin = 0;
        static constexpr int Loss = -1;

        bool isFreeSpin = false;
        int multiplier = 0;
        int resultIndex = Loss;  ///< from 1 on the place of the prize
    };

    float delayAfterInstallHours = 0;
    int spinsPerDay = 0;
    float initialStakePercent = 0;  ///< of the player's gems, as a part of 1
    int maxInitialStake = 0;
    std::vector<Reward> rewards;  ///< from the smallest to the greatest
    float freeSpinProbability = 0;

    Result GetRandomReward() const;
    /// What the fraction of a draw gives, from 0 to 1.
    Result GetRewardAt(float fraction) const;
    /// How much of their stakes players get back, as a part of 1.
    float GetReturnToPlayerValue() const;
    bool IsValid() const override;

    RECORD_OF(SlotMachineConfig, ConfigBase, delayAfterInstallHours, spinsPerDay, initialStakePercent, maxInitialStake,
              rewards, freeSpinProbability)
};
