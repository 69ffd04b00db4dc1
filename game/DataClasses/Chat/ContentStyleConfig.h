#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

/// Whether the content styles of the studio are used.
struct ContentStyleConfig : ConfigBase {
    static constexpr const char* Key = "content_styles_config";

    bool isEnabled = true;
    bool isOnFirstLaunchOnly = true;  ///< players who have started without a style never get one
    RECORD_OF(ContentStyleConfig, ConfigBase, isEnabled, isOnFirstLaunchOnly)
};
