#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

/// When cashback is offered. The payer cohorts say on which packs.
struct CashbackOfferConfig : ConfigBase {
    bool isEnabled = false;
    float cashbackOfferTimeInHours = 1;
    float anyPurchasePeriodInHours = 60;  ///< after a purchase, and after the last offer

    RECORD_OF(CashbackOfferConfig, ConfigBase, isEnabled, cashbackOfferTimeInHours, anyPurchasePeriodInHours)
};
