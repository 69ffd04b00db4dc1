#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// The reward for signing in, and how often a popup advertises it.
struct BindRewardConfig : ConfigBase {
    int Gems = 200;
    int SessionsBeforeFirstPopup = 3;                 ///< finished chat sessions; payers need none
    std::vector<float> PopupDelayDays = {7, 14, 28};  ///< after the first popup, the second, and every later one

    RECORD_OF(BindRewardConfig, ConfigBase, Gems, SessionsBeforeFirstPopup, PopupDelayDays)
};
