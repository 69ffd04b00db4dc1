#pragma once

#include "engine/Core/Event.h"

#include <map>
#include <memory>
#include <string>

/// Under which name the attribution knows the player, and by which link the game was opened. Its events may come on
/// any thread. The player's own link is made by `Sharing`.
class KVODAppsFlyer {
public:
    virtual ~KVODAppsFlyer() = default;
    /// Empty until the publisher's services have been told one.
    virtual std::string CustomerUserID() const = 0;

    Event<std::map<std::string, std::string>> OnAppOpenAttribution;
    Event<std::string> OnDeepLinkReceived;
};

namespace Services {

KVODAppsFlyer& InstallTracker();
void Use(std::shared_ptr<KVODAppsFlyer> service);

}  // namespace Services
