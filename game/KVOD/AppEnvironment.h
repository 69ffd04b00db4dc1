#pragma once

#include "engine/Core/Record.h"

#include <string>

/// What the studio's services know this build by.
struct EnvironmentBase {
    int AppServiceIdInt = 0;
    std::string AppSecret;
    /// Those of other companies' services. Like the secret, they are never to be logged.
    std::string MediationAppKey;
    std::string OfferwallSdkKey;
    std::string TrackerDevKey;
    std::string InviteTemplateId;
    std::string SocialAppId;
    std::string GamesClientId;
    std::string ConsentApiKey;
    std::string ConsentNoticeId;
    RECORD(EnvironmentBase, AppServiceIdInt, AppSecret, MediationAppKey, OfferwallSdkKey, TrackerDevKey,
           InviteTemplateId, SocialAppId, GamesClientId, ConsentApiKey, ConsentNoticeId)

    std::string AppServiceId() const { return std::to_string(AppServiceIdInt); }
};

namespace AppEnvironment {

/// As it is set in Settings/AppEnvironment, which a released build brings along.
const EnvironmentBase& GetEnvironment();

}  // namespace AppEnvironment
