#pragma once

#include "engine/Core/RecordJson.h"
#include "services/Authentication.h"

#include <filesystem>
#include <functional>

/// A social network of this machine. A file that can be edited decides which user signs in, and with which result:
///
///     {"answer": "ok", "user": "player", "isLoggedIn": false}
///
/// The other answers are "cancel", "no user id" and "token error".
class LocalAuthentication {
public:
    /// Gives the access token for a user of a network ("google", "facebook"). The local studio accepts only tokens that
    /// it gave.
    using TokenSource = std::function<Task<std::string>(std::string network, std::string user)>;
    static inline TokenSource GiveToken;

    LocalAuthentication(std::string network, const std::string& folder)
        : _network(std::move(network)), _file(folder + "/" + _network + ".json") {}

    bool IsLoggedIn() const { return Read().isLoggedIn; }
    Task<KVODAuthenticationCredential> Login();
    Task<KVODAuthenticationUser> GetCurrentUser();
    Task<KVODAuthenticationAccessToken> GetAccessToken();
    void Logout();
    void Forget() { std::filesystem::remove(_file); }

private:
    struct Account {
        std::string answer = "ok";
        std::string user = "player";
        bool isLoggedIn = false;
        RECORD(Account, answer, user, isLoggedIn)
    };

    Account Read() const;
    void Write(const Account& account) const;
    KVODError Fail(int code, const char* description) const { return {code, description, "local." + _network}; }

    std::string _network;
    std::string _file;
};
