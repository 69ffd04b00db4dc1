#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

/// The price of the access to a premium character's chat, in gems.
struct PremiumCharactersAccessConfig : ConfigBase {
    struct PriceByGroupId {
        std::string groupId;
        int price = 0;
        RECORD(PriceByGroupId, groupId, price)
    };

    int defaultPrice = 250;
    std::vector<PriceByGroupId> prices;
    RECORD_OF(PremiumCharactersAccessConfig, ConfigBase, defaultPrice, prices)

    int GetPrice(std::string_view groupId) const;
};
