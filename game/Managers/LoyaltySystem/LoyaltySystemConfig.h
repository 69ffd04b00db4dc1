#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <optional>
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

    /// The currencies that get the bonus for tickets. The list may be empty, but not missing. The booster can't be in
    /// it: it is bought in hours, but would be added in minutes.
    std::optional<std::vector<CurrencyType>> discountedTickets;
    std::vector<LoyaltySystemLevel> levels;

    bool IsValid() const override { return discountedTickets && !levels.empty() && levels.size() <= LevelsLimit; }

    RECORD_OF(LoyaltySystemConfig, ConfigBase, discountedTickets, levels)
};
