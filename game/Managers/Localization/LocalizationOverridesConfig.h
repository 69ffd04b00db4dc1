#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <map>
#include <string>
#include <vector>

/// Lets the studio test other texts: by language, the key that replaces another one, and the keys whose use is
/// reported.
struct LocalizationOverridesConfig : ConfigBase {
    std::map<std::string, std::map<std::string, std::string>> keyOverrides;
    std::map<std::string, std::vector<std::string>> keysForActivationEvents;

    RECORD_OF(LocalizationOverridesConfig, ConfigBase, keyOverrides, keysForActivationEvents)
};
