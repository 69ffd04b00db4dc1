#pragma once

#include "game/Currencies/RewardWithProbability.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

/// The spins of an event's wheel: how many there are of each kind, their prices and their rewards.
struct LiveOpsWheelOfFortuneConfig : ConfigBase, IValidation {
    static constexpr std::size_t WheelRewardsAmount = 8;

    struct SpinInfo {
        int spinsLimit = 0;                          ///< per run of the event; unlimited when negative
        std::vector<RewardWithProbability> rewards;  ///< in the order of the wheel's petals

        RECORD(SpinInfo, spinsLimit, rewards)
    };
    struct SpinsGroup {
        std::string solvencyCohortId;  ///< the payer cohort that has these spins
        SpinInfo freeSpins;
        SpinInfo adsSpins;
        SpinInfo paidSpins;
        int paidSpinSinglePrice = 0;
        int paidSpinMultiplePrice = 0;  ///< the price of `multipleSpinsAmount` spins

        RECORD(SpinsGroup, solvencyCohortId, freeSpins, adsSpins, paidSpins, paidSpinSinglePrice, paidSpinMultiplePrice)
    };

    int multipleSpinsAmount = 3;  ///< how many can be bought together; 1 or less switches that off
    std::vector<SpinsGroup> spinsForSolvency;

    bool IsValid() const override;

    RECORD_OF(LiveOpsWheelOfFortuneConfig, ConfigBase, multipleSpinsAmount, spinsForSolvency)
};
