#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

/// When cashback is offered. The packs come from the player's payer cohort.
struct CashbackOfferConfig : ConfigBase {
    bool isEnabled = false;
    float cashbackOfferTimeInHours = 1;
    float anyPurchasePeriodInHours = 60;  ///< the wait after a purchase or an offer

    RECORD_OF(CashbackOfferConfig, ConfigBase, isEnabled, cashbackOfferTimeInHours, anyPurchasePeriodInHours)
};
