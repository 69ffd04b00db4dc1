#pragma once

#include "game/AssetBundles/ContentMessage.h"
#include "game/Managers/RemoteConfig/RemoteConfigController.h"

struct InternetTrafficPopupConfig : ConfigBase {
    bool isEnabled = false;
    float megabytesToDownload = 0;
    RECORD_OF(InternetTrafficPopupConfig, ConfigBase, isEnabled, megabytesToDownload)
};

/// Asks a new player whether the game may download its content, where the studio wants that.
class InternetTrafficPopupManager : public Referable {
public:
    InternetTrafficPopupManager(bool isFirstSession, const RemoteConfigController& remoteConfig)
        : _isFirstSession(isFirstSession), _remoteConfig(remoteConfig) {}

    /// Done when the start may go on; a player who says no is told why it can't, and asked again.
    Task<> ShowPopupIfNeeded();

private:
    bool _isFirstSession;
    const RemoteConfigController& _remoteConfig;
};
