#pragma once

#include "services/Authentication.h"
#include "services/Java/Java.h"

/// The login of one network, found by the name of its class: "KVODFacebook".
class KVODAuthenticationAndroid : public KVODAuthentication {
public:
    explicit KVODAuthenticationAndroid(const char* className);

    Task<KVODAuthenticationCredential> Login() override;
    void Logout() override;
    bool IsLoggedIn() const override;
    Task<KVODAuthenticationUser> GetCurrentUser() override;
    Task<KVODAuthenticationAccessToken> GetAccessToken() override;

private:
    Java::Object _native;
};
