#pragma once

#include "services/Delegate.h"
#include "services/Services.h"
#include "services/Slot.h"

/// The player's own link, which leads a friend to the game. The service fills in empty members.
struct KVODAppsFlyerLinkOptions {
    std::string Channel;
    std::string Campaign;
    std::string ReferrerCustomerId;
    std::string ReferrerUID;
    std::string ReferrerName;
    std::string ReferrerImageURL;
    std::string DeeplinkPath;
    std::string BaseDeeplink;
    std::string BrandDomain;
    std::map<std::string, std::string> AddedParameters;
};

/// Receives the link that led the player here, on the main thread. Its content comes from outside and isn't trusted.
class IKVODAppsFlyerDelegate {
public:
    virtual ~IKVODAppsFlyerDelegate() = default;
    virtual void OnConversionDataSuccess(InstallAttribution::Parameters info) = 0;
    /// The game was opened by a link.
    virtual void OnAppOpenAttribution(InstallAttribution::Parameters info) = 0;
};

class KVODAppsFlyer : public InstallAttribution {
public:
    virtual void SetDelegate(Delegate<IKVODAppsFlyerDelegate> delegate) = 0;
    /// Empty until the publisher's services have received one.
    virtual std::string CustomerUserID() const = 0;
    /// Raises a `KVODError` when the link can't be made.
    virtual Task<std::string> GenerateUserInviteLink(const KVODAppsFlyerLinkOptions& options) = 0;
};

namespace Services {

inline KVODAppsFlyer& InstallTracker() {
    return Get<KVODAppsFlyer>();
}

}  // namespace Services
