#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// One step of trust, and what Vori adds to each purchase of who stands on it.
struct LoyaltySystemLevel {
    int gemsRequired = 0;  ///< to be bought here until the next one; the last one asks for none
    int additionalGemsPercent = 0;
    int additionalTicketsPercent = 0;

    RECORD(LoyaltySystemLevel, gemsRequired, additionalGemsPercent, additionalTicketsPercent)
};

struct LoyaltySystemConfig : ConfigBase, IValidation {
    static constexpr const char* Key = "loyalty_system_config";
    static constexpr std::size_t LevelsLimit = 5;

    /// Those that count as tickets. Never the booster: it is bought in hours, and would be added in minutes.
    std::vector<CurrencyType> discountedTickets;
    std::vector<LoyaltySystemLevel> levels;

    bool IsValid() const override { return !levels.empty() && levels.size() <= LevelsLimit; }

    RECORD_OF(LoyaltySystemConfig, ConfigBase, discountedTickets, levels)
};
