#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

/// How much faster things go with a booster.
struct BoosterSettings : ConfigBase {
    float CharProgressCoeficient = 2;
    float NewSwipesAcceleration = 2;
    bool shouldBeShownPopupAtStartup = false;  ///< when one has run out while the game was closed

    RECORD_OF(BoosterSettings, ConfigBase, CharProgressCoeficient, NewSwipesAcceleration, shouldBeShownPopupAtStartup)
};
