#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// The numbers are used in configurations, the names in saves.
enum class DepositType { None = 0, Day = 1, Week = 2, HalfMonth = 3, Month = 4 };
DESCRIBE_ENUM(DepositType, None, Day, Week, HalfMonth, Month)

struct DepositElementConfig {
    DepositType type = DepositType::None;
    int depositPeriodDays = 0;
    int minDeposit = 0;
    int maxDeposit = 0;
    int requiredAdViewsCountToReceive = 2;
    float percent = 0;  ///< 0.15 is 15 %

    bool Accepts(int gems) const { return gems > 0 && gems >= minDeposit && gems <= maxDeposit; }
    /// The number of gems that a deposit of this size pays back.
    int GetPayout(int gems) const;
    /// "15%"
    std::string GetPercentText() const;

    RECORD(DepositElementConfig, type, depositPeriodDays, minDeposit, maxDeposit, requiredAdViewsCountToReceive,
           percent)
};

/// The deposits that the store offers, with their lengths and interest.
struct DepositConfig : ConfigBase {
    static constexpr const char* Key = "deposit_config";

    int maxDepositCountAvailable = 0;  ///< running at the same time; 0 switches deposits off
    int newUserTimeOutMinutes = 0;
    std::vector<DepositElementConfig> deposits;

    RECORD_OF(DepositConfig, ConfigBase, maxDepositCountAvailable, newUserTimeOutMinutes, deposits)
};
