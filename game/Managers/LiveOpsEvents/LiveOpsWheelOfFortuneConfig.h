#pragma once

#include "game/Currencies/RewardWithProbability.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

/// How often the wheel of an event turns, what for, and what lies on it.
struct LiveOpsWheelOfFortuneConfig : ConfigBase, IValidation {
    static constexpr std::size_t WheelRewardsAmount = 8;

    struct SpinInfo {
        int spinsLimit = 0;                          ///< each time the event runs; below zero there is none
        std::vector<RewardWithProbability> rewards;  ///< in the order of the petals

        RECORD(SpinInfo, spinsLimit, rewards)
    };
    struct SpinsGroup {
        std::string solvencyCohortId;  ///< whom it is for
        SpinInfo freeSpins;
        SpinInfo adsSpins;
        SpinInfo paidSpins;
        int paidSpinSinglePrice = 0;
        int paidSpinMultiplePrice = 0;  ///< of all that are bought together

        RECORD(SpinsGroup, solvencyCohortId, freeSpins, adsSpins, paidSpins, paidSpinSinglePrice, paidSpinMultiplePrice)
    };

    int multipleSpinsAmount = 3;  ///< that are bought together; up to 1 they aren't
    std::vector<SpinsGroup> spinsForSolvency;

    bool IsValid() const override;

    RECORD_OF(LiveOpsWheelOfFortuneConfig, ConfigBase, multipleSpinsAmount, spinsForSolvency)
};
