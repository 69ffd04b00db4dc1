#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

/// Whether the studio's styles are heeded.
struct ContentStyleConfig : ConfigBase {
    static constexpr const char* Key = "content_styles_config";

    bool isEnabled = true;
    bool isOnFirstLaunchOnly = true;  ///< who has begun without a style never gets one
    RECORD_OF(ContentStyleConfig, ConfigBase, isEnabled, isOnFirstLaunchOnly)
};
