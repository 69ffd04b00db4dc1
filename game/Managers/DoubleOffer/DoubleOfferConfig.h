#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// When the x2 offer runs. `promotionItemsSku` lists its packs for players whose payer cohort names none.
struct DoubleOfferConfig : ConfigBase {
    bool isEnabled = false;
    int firstPurchasePeriodMinutes = 30;  ///< the wait after the first start
    int offerTimeMinutes = 120;
    int anyPurchasePeriodHours = 168;  ///< the wait after a purchase or an offer
    std::vector<std::string> promotionItemsSku;

    RECORD_OF(DoubleOfferConfig, ConfigBase, isEnabled, firstPurchasePeriodMinutes, offerTimeMinutes,
              anyPurchasePeriodHours, promotionItemsSku)
};
