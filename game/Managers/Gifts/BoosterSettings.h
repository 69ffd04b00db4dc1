#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

/// The effects of the booster.
struct BoosterSettings : ConfigBase {
    float CharProgressCoeficient = 2;
    float NewSwipesAcceleration = 2;
    bool shouldBeShownPopupAtStartup = false;  ///< for a booster that ended while the game was closed

    RECORD_OF(BoosterSettings, ConfigBase, CharProgressCoeficient, NewSwipesAcceleration, shouldBeShownPopupAtStartup)
};
