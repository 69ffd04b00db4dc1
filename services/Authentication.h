#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Error.h"
#include "engine/Core/Task.h"

#include <optional>
#include <string>
#include <vector>

/// The error of a module of the publisher's services.
class KVODError : public Error {
public:
    KVODError(int code, const std::string& description, std::string domain)
        : Error(description), Code(code), Domain(std::move(domain)) {}

    int Code;
    std::string Domain;
    std::string Description() const { return what(); }
};

/// Proves that a player has signed in. Must never be logged or saved.
struct KVODAuthenticationAccessToken {
    std::string AccessToken;
    std::string TokenSecret;
    double ExpirationDate = 0;
    std::vector<std::string> AuthorizedScopes;
    std::string SocialId;
};

struct KVODAuthenticationUser {
    std::string UserId;
    std::string NickName;
    std::string FirstName;
    std::string LastName;
    std::string MiddleName;
    std::string FullName;
    std::string Gender;
    std::optional<Date> BirthDate;
    std::string Location;
    std::string SocialId;
};

struct KVODAuthenticationCredential {
    std::string UserIdentifier;
    KVODAuthenticationUser User;
    KVODAuthenticationAccessToken AccessToken;
    std::string SocialId;
};

/// The player's account at a social network. Each step raises a `KVODError` when it fails or is cancelled.
class KVODAuthentication {
public:
    virtual ~KVODAuthentication() = default;
    /// Shows the network's own page.
    virtual Task<KVODAuthenticationCredential> Login() = 0;
    virtual void Logout() = 0;
    virtual bool IsLoggedIn() const = 0;
    virtual Task<KVODAuthenticationUser> GetCurrentUser() = 0;
    virtual Task<KVODAuthenticationAccessToken> GetAccessToken() = 0;
};

namespace KVODAuthenticationFacebook {
inline constexpr const char* SocialID = "facebook";
}
namespace KVODAuthenticationGoogleGames {
inline constexpr const char* SocialID = "google_play_games";
}
