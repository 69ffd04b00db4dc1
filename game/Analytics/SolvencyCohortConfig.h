#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <optional>
#include <string>
#include <vector>

struct SkuWithCashbackPeriod {
    std::string sku;
    float durationInHours = 0;
    RECORD(SkuWithCashbackPeriod, sku, durationInHours)
};

/// The cohorts, the spending that each needs, and the events that it gets. Ids are compared without case.
struct SolvencyCohortConfig : ConfigBase, IInitializable {
    struct CashbackLiveOpsConfigItem {
        int gemsGoal = 0;
        std::vector<Reward> reward;
        std::vector<Reward> additionalReward;
        RECORD(CashbackLiveOpsConfigItem, gemsGoal, reward, additionalReward)
    };
    struct SolvencyCohort {
        std::string solvencyRateId;
        double spendingThreshold = 0;                    ///< US dollars in one period
        std::vector<std::string> availableGameEventIds;  ///< "All" opens everything
        std::optional<std::vector<std::string>> doubleOfferItemsSku;
        std::optional<std::vector<SkuWithCashbackPeriod>> cashbackOfferItemsSku;
        std::optional<std::string> instantOfferSku;
        std::optional<std::string> prolongedOfferItemSku;
        std::optional<CashbackLiveOpsConfigItem> cashbackLiveOpsConfigItem;

        bool IsOpenTo(std::string_view gameEventId) const;

        RECORD(SolvencyCohort, solvencyRateId, spendingThreshold, availableGameEventIds, doubleOfferItemsSku,
               cashbackOfferItemsSku, instantOfferSku, prolongedOfferItemSku, cashbackLiveOpsConfigItem)
    };

    /// The first period, by the player's clock: "01.03.2024 0:00" to "07.03.2024 23:59". The next ones follow it.
    std::string startScoringPeriodDate;
    std::string endScoringPeriodDate;
    bool isEnabled = true;
    std::vector<SolvencyCohort> solvencyCohorts;

    void Initialize() override;
    /// The lowest cohort when the money reaches no threshold. Null without cohorts, or when they are switched off.
    const SolvencyCohort* GetCohort(double spentMoney) const;
    const SolvencyCohort* GetCohort(std::string_view solvencyRateId) const;
    /// Counted from the lowest.
    std::optional<int> TryGetSolvencyCohortIndex(std::string_view solvencyRateId) const;
    const CashbackLiveOpsConfigItem& GetCashbackLiveOpsConfig(std::string_view solvencyRateId) const;

    RECORD_OF(SolvencyCohortConfig, ConfigBase, startScoringPeriodDate, endScoringPeriodDate, isEnabled,
              solvencyCohorts)
};
