#pragma once

#include "engine/Core/Error.h"
#include "engine/Core/Task.h"

#include <string>

/// What a login module says when it fails.
class KVODError : public Error {
public:
    KVODError(int code, const std::string& description, std::string domain)
        : Error(description), Code(code), Domain(std::move(domain)) {}

    int Code;
    std::string Domain;
    std::string Description() const { return what(); }
};

/// Proof that a player has signed in. Never to be logged or saved.
struct KVODAuthenticationAccessToken {
    std::string AccessToken;
    std::string TokenSecret;
};

struct KVODAuthenticationCredential {
    std::string UserIdentifier;
    KVODAuthenticationAccessToken AccessToken;
};

struct KVODAuthenticationUser {
    std::string UserId;
};

/// The player's account at a social network. Each step raises a `KVODError` when it fails or is called off.
class KVODAuthentication {
public:
    virtual ~KVODAuthentication() = default;
    virtual bool IsLoggedIn() const = 0;
    /// Shows the network's own page.
    virtual Task<KVODAuthenticationCredential> Login() = 0;
    virtual Task<KVODAuthenticationUser> GetCurrentUser() = 0;
    virtual Task<KVODAuthenticationAccessToken> GetAccessToken() = 0;
    virtual void Logout() = 0;
};
