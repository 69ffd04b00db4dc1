#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Pool/CustomKeyValuePair.h"

#include <vector>

/// The prices of the chat themes in gems, and their order.
struct ChatThemesRemoteConfig : ConfigBase {
    static constexpr const char* Key = "chat_themes_remote_config";

    int defaultPrice = 150;
    std::vector<CustomKeyValuePair<std::string, int>> prices;
    std::vector<std::string> order;  ///< themes that aren't listed follow
    RECORD_OF(ChatThemesRemoteConfig, ConfigBase, defaultPrice, prices, order)

    /// The first entry counts.
    int GetPrice(const std::string& themeId) const;
};
