/*
 * Declares the Android form of the install tracker, which forwards its calls to Java objects.
 */
#pragma once

#include "services/InstallTracker.h"
#include "services/Java/Java.h"

class KVODAppsFlyerAndroid : public KVODAppsFlyer {
public:
    KVODAppsFlyerAndroid();

    void SetDelegate(Delegate<IKVODAppsFlyerDelegate> delegate) override;
    void TrackEvent(std::string_view name, const Parameters& parameters) override;
    std::string CustomerUserID() const override;
    Task<std::string> GenerateUserInviteLink(const KVODAppsFlyerLinkOptions& options) override;

private:
    /* Fetched once in the constructor and used by every method except GenerateUserInviteLink. */
    Java::Object _native;
};
