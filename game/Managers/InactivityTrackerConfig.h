#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

struct InactivityTrackerConfig : ConfigBase {
    float inactivityTimeMinutes = 0;  ///< 0 or less disables the restart

    RECORD_OF(InactivityTrackerConfig, ConfigBase, inactivityTimeMinutes)
};
