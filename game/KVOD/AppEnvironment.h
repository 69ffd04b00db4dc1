#pragma once

#include "engine/Core/Record.h"

#include <string>

/// The ids and keys that identify this build to the publisher's services.
struct EnvironmentBase {
    int AppServiceIdInt = 0;
    std::string AppSecret;
    /// The keys of other companies' services. Like the secret, they must never be logged.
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

/// The values of Settings/AppEnvironment, which is packaged with a released build.
const EnvironmentBase& GetEnvironment();

}  // namespace AppEnvironment
