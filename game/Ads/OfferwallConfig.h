#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

/// A period in which the service pays more. The game only shows it.
struct OfferwallPromoConfig {
    std::string Id;
    std::string StartDate;  ///< "01.03.2027 10:00", in the player's local time
    std::string EndDate;
    float Multiplier = 0;

    RECORD(OfferwallPromoConfig, Id, StartDate, EndDate, Multiplier)
};

struct OfferwallConfig : ConfigBase {
    bool IsEnabled = false;
    std::vector<OfferwallPromoConfig> Promotions;

    RECORD_OF(OfferwallConfig, ConfigBase, IsEnabled, Promotions)
};
