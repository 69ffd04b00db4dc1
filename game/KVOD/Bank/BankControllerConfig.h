#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

/// How often and how long the product catalogue is requested.
struct BankControllerConfig : ConfigBase {
    int maxRetriesCount = 3;
    float requestTimeOutSeconds = 3;  ///< the pause between two requests
    bool initWithInvalidProductsEnabled = true;
    float invalidProductsThreshold = 0.05f;

    RECORD_OF(BankControllerConfig, ConfigBase, maxRetriesCount, requestTimeOutSeconds, initWithInvalidProductsEnabled,
              invalidProductsThreshold)
};
