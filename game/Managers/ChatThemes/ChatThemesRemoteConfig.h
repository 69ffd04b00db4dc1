#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Pool/CustomKeyValuePair.h"

#include <vector>

/// What the looks of the chat cost in gems, and in which order they are offered.
struct ChatThemesRemoteConfig : ConfigBase {
    static constexpr const char* Key = "chat_themes_remote_config";

    int defaultPrice = 150;
    std::vector<CustomKeyValuePair<std::string, int>> prices;
    std::vector<std::string> order;  ///< those that it doesn't name follow
    RECORD_OF(ChatThemesRemoteConfig, ConfigBase, defaultPrice, prices, order)

    /// The first entry counts.
    int GetPrice(const std::string& themeId) const;
};
