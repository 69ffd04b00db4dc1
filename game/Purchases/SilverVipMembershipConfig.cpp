/*
 * Registers the silver VIP configuration and checks it, stopping at the first broken rule and
 * logging the reason.
 */
#include "game/Purchases/SilverVipMembershipConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

static const ConfigRecord<SilverVipMembershipConfig> silverVipRecord(SilverVipMembershipConfig::Key,
                                                                     "Settings/BalanceConfig",
                                                                     "SilverVipMembershipConfig");

// Returns false, so a caller can log and fail in one expression.
static bool Refuse(const std::string& why) {
    Tirvo::LogError(why, "SilverVipMembershipConfig.ConfigValidation");
    return false;
}

bool SilverVipMembershipConfig::IsValid() const {
    if (purchaseConfigs.empty()) return Refuse("purchaseConfigs can't be empty");
    for (std::size_t i = 0; i < purchaseConfigs.size(); ++i) {
        // The index in the message starts at 0, so the second entry is reported as 1.
        if (purchaseConfigs[i].price < 1) return Refuse(fmt::format("purchaseConfig {} price is zero or negative", i));
        if (purchaseConfigs[i].days < 1) return Refuse(fmt::format("purchaseConfig {} days is zero or negative", i));
    }
    // `Refuse` runs only when the benefits are empty; otherwise the left side already gives true.
    return !benefits.empty() || Refuse("benefits can't be empty");
}
