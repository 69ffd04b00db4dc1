/*
 * Defines the record of the access prices and looks up the price for a group, with a default for
 * groups not listed.
 */
#include "game/DataClasses/People/PremiumCharactersAccessConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

static const ConfigRecord<PremiumCharactersAccessConfig> premiumAccessRecord("premium_characters_access_config",
                                                                             "Settings/BalanceConfig",
                                                                             "PremiumCharactersAccessConfig");

int PremiumCharactersAccessConfig::GetPrice(std::string_view groupId) const {
    const auto own = std::ranges::find(prices, groupId, &PriceByGroupId::groupId);
    // A listed price of 0 is kept; it doesn't lead to the default.
    return own == prices.end() ? defaultPrice : own->price;
}
