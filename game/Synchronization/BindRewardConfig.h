#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// The present for signing in, and how often the game speaks of it.
struct BindRewardConfig : ConfigBase {
    int Gems = 200;
    int SessionsBeforeFirstPopup = 3;                 ///< finished chat sessions; who has paid needs none
    std::vector<float> PopupDelayDays = {7, 14, 28};  ///< after the first time, the second, and every later one

    RECORD_OF(BindRewardConfig, ConfigBase, Gems, SessionsBeforeFirstPopup, PopupDelayDays)
};
