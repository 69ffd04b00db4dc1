#pragma once

#include "services/Delegate.h"
#include "services/Services.h"
#include "services/Slot.h"

/// The player's own link, by which a friend finds the game. What is empty is left to the service.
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

/// Hears on the main thread what led the player here. Anybody may have written it.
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
    /// Empty until the publisher's services have been told one.
    virtual std::string CustomerUserID() const = 0;
    /// Raises a `KVODError` when there is none.
    virtual Task<std::string> GenerateUserInviteLink(const KVODAppsFlyerLinkOptions& options) = 0;
};

namespace Services {

inline KVODAppsFlyer& InstallTracker() {
    return Get<KVODAppsFlyer>();
}

}  // namespace Services
