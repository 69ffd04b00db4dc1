/*
 * Defines the static record for this config and looks up theme prices, falling back to
 * defaultPrice for an id without an entry.
 */
#include "game/Managers/ChatThemes/ChatThemesRemoteConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

static const ConfigRecord<ChatThemesRemoteConfig> record(ChatThemesRemoteConfig::Key, "Settings/BalanceConfig",
                                                         "ChatThemesRemoteConfig");

int ChatThemesRemoteConfig::GetPrice(const std::string& themeId) const {
    for (const auto& price : prices)
        if (price.Key == themeId) return price.Value;
    return defaultPrice;
}
