/*
 * Declares the Android side of the agreement service, which is Referable so that a pending answer
 * can hold a Ref to it.
 */
#pragma once

#include "services/Gdpr.h"
#include "services/Java/Java.h"

class KVODGDPRAndroid : public KVODGDPR, public Referable {
public:
    KVODGDPRAndroid();

    void Setup(const std::string& appId, const std::string& secret) override;
    Task<KVODGDPRShowReason> ShouldShowAgreement() override;
    void OnAgreementAccepted(bool advertising) override;

private:
    Java::Object _native;
};
