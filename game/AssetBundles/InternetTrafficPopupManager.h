#pragma once

#include "game/AssetBundles/ContentMessage.h"
#include "game/Managers/RemoteConfig/RemoteConfigController.h"

struct InternetTrafficPopupConfig : ConfigBase {
    bool isEnabled = false;
    float megabytesToDownload = 0;
    RECORD_OF(InternetTrafficPopupConfig, ConfigBase, isEnabled, megabytesToDownload)
};

/// Asks new players whether the game may download its content, if the configuration says so.
class InternetTrafficPopupManager : public Referable {
public:
    InternetTrafficPopupManager(bool isFirstSession, const RemoteConfigController& remoteConfig)
        : _isFirstSession(isFirstSession), _remoteConfig(remoteConfig) {}

    /// Ends when the start may continue. After a "no", the player reads why the download is needed, and is asked again.
    Task<> ShowPopupIfNeeded();

private:
    bool _isFirstSession;
    const RemoteConfigController& _remoteConfig;
};
