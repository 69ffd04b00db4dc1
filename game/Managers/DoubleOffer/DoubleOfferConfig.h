#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// When gems are doubled, and for whom the payer cohort doesn't say it, on which packs.
struct DoubleOfferConfig : ConfigBase {
    bool isEnabled = false;
    int firstPurchasePeriodMinutes = 30;  ///< from the first start on
    int offerTimeMinutes = 120;
    int anyPurchasePeriodHours = 168;  ///< after a purchase, and after the last offer
    std::vector<std::string> promotionItemsSku;

    RECORD_OF(DoubleOfferConfig, ConfigBase, isEnabled, firstPurchasePeriodMinutes, offerTimeMinutes,
              anyPurchasePeriodHours, promotionItemsSku)
};
