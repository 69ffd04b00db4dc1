#pragma once

#include <memory>
#include <string>

/// What the publisher's services start with. Secrets and keys are never to be logged.
struct KVODerviceParams {
    std::string AppId;
    std::string AppSecret;
    bool CrashReportEnabled = false;
    int BankVersionAtFirstRun = 0;
    bool DeferredPushStart = false;
    bool Debug = false;
};

/// What they hand on to the services of others.
struct KVODExternalSDKSettings {
    struct InstallTracker {
        std::string DevKey;
        bool ForwardMetrics = false;
        std::string AppInviteOneLinkID;
        int WaitForTCF = 0;  ///< seconds for which it waits for the player's consent
    } Tracker;
    std::string SocialAppId;
    std::string GamesClientId;
};

/// The core of the publisher's services.
class KVODervice {
public:
    virtual ~KVODervice() = default;
    virtual void Initialize(const KVODerviceParams& parameters, const KVODExternalSDKSettings& externalSettings) = 0;
    virtual void SetUserId(const std::string& userId) = 0;
};

namespace Services {

KVODervice& Publisher();
void Use(std::shared_ptr<KVODervice> service);

}  // namespace Services
