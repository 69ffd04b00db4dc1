#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

/// What the pass for one premium person costs in her chat, in gems.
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
