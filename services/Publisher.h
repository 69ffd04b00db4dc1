#pragma once

#include "services/Slot.h"

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <variant>
#include <vector>

/// The store in which this build is sold.
enum class KVODPlatformAndroid { Amazon, Android, Huawei, Samsung, FacebookCloud, RStore, Onestore };

struct KVODerviceExtraOptionsAndroid {
    std::string PushIcon;
    std::string PushLargeIcon;
    bool DeferredPushStart = false;
    bool ShouldClearNotificationsTray = true;
    std::optional<KVODPlatformAndroid> Platform;  ///< has to be set
};

/// The settings with which the publisher's services start. Secrets and keys must never be logged.
struct KVODerviceParams {
    bool AutomaticPaymentTracking = true;
    std::string AppId;
    std::string AppSecret;
    bool Debug = false;
    bool TestDevice = false;
    bool CrashReportEnabled = false;
    bool UserAnonymization = false;
    std::string BankSubstitution;
    int BankVersionAtFirstRun = 1;
    KVODerviceExtraOptionsAndroid AndroidExtraOptions;
};

struct KVODAppsFlyerParams {
    std::string AppsFlyerDevKey;
    bool Debug = false;
    bool ForwardMetrics = false;
    bool DontForwardReportedPayments = true;
    std::string AppInviteOneLinkID;
    bool UseDeviceIdAsUserId = false;
    bool WaitForCustomerUserId = false;
    bool UnifiedDeepLinkingEnabled = false;
    int WaitForTCF = 0;  ///< seconds for which it waits for the player's consent
};
struct KVODFacebookParams {
    std::string FacebookApplicationIdentifier;
};
struct KVODGooglePlayGamesParams {
    std::string ClientIdentifier;
};
/// The settings that the publisher's services pass on to other services.
using KVODExternalSDKSettings = std::variant<KVODAppsFlyerParams, KVODFacebookParams, KVODGooglePlayGamesParams>;

struct KVODIntegrationCheckResult {
    enum class Outcome { Disabled = 0, Passed = 1, Failed = 2 };

    Outcome Status = Outcome::Disabled;
    std::string Text;
};

/// The core of the publisher's services.
class KVODervice {
public:
    virtual ~KVODervice() = default;
    virtual void Initialize(const KVODerviceParams& parameters,
                            const std::vector<KVODExternalSDKSettings>& externalSettings) = 0;
    /// For developers. The answer comes on the phone's own thread.
    virtual void CheckIntegration(std::function<void(KVODIntegrationCheckResult)> resultsHandler) = 0;
};

class KVODUsers {
public:
    virtual ~KVODUsers() = default;
    virtual void SetUserId(const std::string& userId) = 0;
};

namespace Services {

inline KVODervice& Publisher() {
    return Get<KVODervice>();
}
inline KVODUsers& Users() {
    return Get<KVODUsers>();
}

}  // namespace Services
