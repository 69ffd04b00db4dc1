#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// One level of trust, and the bonus that Vori adds to each purchase on this level.
struct LoyaltySystemLevel {
    int gemsRequired = 0;  ///< gems to buy on this level before the next one; 0 on the last level
    int additionalGemsPercent = 0;
    int additionalTicketsPercent = 0;

    RECORD(LoyaltySystemLevel, gemsRequired, additionalGemsPercent, additionalTicketsPercent)
};

struct LoyaltySystemConfig : ConfigBase, IValidation {
    static constexpr const char* Key = "loyalty_system_config";
    static constexpr std::size_t LevelsLimit = 5;

    /// The currencies that get the bonus for tickets. The booster can't be one: it is bought in hours, but would be
    /// added in minutes.
    std::vector<CurrencyType> discountedTickets;
    std::vector<LoyaltySystemLevel> levels;

    bool IsValid() const override { return !levels.empty() && levels.size() <= LevelsLimit; }

    RECORD_OF(LoyaltySystemConfig, ConfigBase, discountedTickets, levels)
};
