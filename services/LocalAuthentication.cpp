#include "services/LocalAuthentication.h"

#include "engine/Core/Files.h"

LocalAuthentication::Account LocalAuthentication::Read() const {
    Account account;
    if (const auto text = Files::Read(_file)) ReadJson(*text, account);
    return account;
}

void LocalAuthentication::Write(const Account& account) const {
    Files::Write(_file, ToJson(account).dump(2));
}

Task<KVODAuthenticationCredential> LocalAuthentication::Login() {
    Account account = Read();
    if (account.answer == "cancel") throw Fail(1, "the player closed the page");
    const KVODAuthenticationAccessToken token = co_await GetAccessToken();
    account.isLoggedIn = true;
    Write(account);
    co_return KVODAuthenticationCredential{.UserIdentifier = account.answer == "no user id" ? "" : account.user,
                                           .AccessToken = token};
}

Task<KVODAuthenticationUser> LocalAuthentication::GetCurrentUser() {
    const Account account = Read();
    co_return KVODAuthenticationUser{.UserId = account.answer == "no user id" ? "" : account.user};
}

Task<KVODAuthenticationAccessToken> LocalAuthentication::GetAccessToken() {
    const Account account = Read();
    if (account.answer == "token error") throw Fail(2, "the network gives no access");
    if (!GiveToken) co_return KVODAuthenticationAccessToken{.AccessToken = "unchecked"};
    KVODAuthenticationAccessToken token;
    token.AccessToken = co_await GiveToken(_network, account.user);
    co_return token;
}

void LocalAuthentication::Logout() {
    Account account = Read();
    account.isLoggedIn = false;
    Write(account);
}
