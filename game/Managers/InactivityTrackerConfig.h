#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

struct InactivityTrackerConfig : ConfigBase {
    float inactivityTimeMinutes = 0;  ///< 0 or less: coming back never starts the game anew

    RECORD_OF(InactivityTrackerConfig, ConfigBase, inactivityTimeMinutes)
};
