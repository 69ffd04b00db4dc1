/*
 * Gets an identifier of the player from a login module or from the advertising id, and sends it to
 * the server in a bind request. The two login binders share one sign-in routine, which leaves the
 * access token in a member; their Bind therefore awaits the identifier first and reads the token
 * afterwards. A KVODError during sign-in is reported and ends as an empty identifier, not as an
 * exception. Binders owns one binder for each supported network and finds it by type.
 */
#include "game/Synchronization/Binders.h"

#include "game/Synchronization/Synchronization.h"
#include "game/Utils/Tirvo.h"
#include "services/Services.h"

#include <libdeflate.h>

// This can start a real sign-in, since the login binders have no identifier before one.
Task<bool> Binder::IsAvailableAsync() {
    const std::string identifier = co_await GetBindIdentifier();
    co_return !identifier.empty();
}

bool KVODAuthBinder::Logout() {
    GetAuthenticationInstance().Logout();
    return true;
}

// Without a session, Login delivers identifier and token together. With one, both are fetched
// separately; if its user can't be had, the session is dropped and the method calls itself once
// more. The parameter limits this to a single retry.
Task<std::string> KVODAuthBinder::GetBindIdentifier(bool triedLogOut) {
    // Names the call in progress, so that the one handler below can tell which of them failed.
    struct Step {
        std::string Name;
        std::string Failure;
    };
    KVODAuthentication& login = GetAuthenticationInstance();
    Step step{"Login", "error logging in: "};
    try {
        if (!login.IsLoggedIn()) {
            const KVODAuthenticationCredential credential = co_await login.Login();
            _accessToken = credential.AccessToken.AccessToken;
            _userIdentifier = credential.UserIdentifier;
            co_return _userIdentifier;
        }
        step = {"GetCurrentUser", "couldn't get user. Error: "};
        const KVODAuthenticationUser user = co_await login.GetCurrentUser();
        _userIdentifier = user.UserId;
        if (!_userIdentifier.empty()) {
            step = {"GetAccessToken", "couldn't get access token. Error: "};
            const KVODAuthenticationAccessToken token = co_await login.GetAccessToken();
            _accessToken = token.AccessToken;
            co_return _userIdentifier;
        }
        // Still no user after the retry: another logout would only repeat the same round.
        if (triedLogOut) {
            Report("NullUserIdAfterLogout", nullptr, "auth failed, log out didn't help");
            co_return "";
        }
    } catch (const KVODError& error) {
        // Only a stale session is worth a retry. After a failed or cancelled Login it would ask
        // the player again at once.
        const bool canTryAgain = step.Name == "GetCurrentUser" && !triedLogOut;
        if (!canTryAgain) {
            Report(step.Name, &error, step.Failure + error.what());
            co_return "";
        }
    }
    // Reached with an empty user id or after a first failure of GetCurrentUser. It stands behind
    // the handler because C++ allows no co_await inside one.
    login.Logout();
    co_return co_await GetBindIdentifier(true);
}

// The error is null when the calls succeeded but gave no user.
void KVODAuthBinder::Report(const std::string& location, const KVODError* error, const std::string& message) const {
    const char* name = SsaSnInfo::GetSocialNetworkTypeName(GetSocialNetworkType());
    Tirvo::LogError(fmt::format("Binder {} {}", name, message), LogChannel);
    _sync.onSendBindErrorAnalytics(GetSocialNetworkType(), location, error);
}

KVODAuthentication& FacebookBinder::GetAuthenticationInstance() const {
    return Services::Facebook();
}

Task<SsaRestBindResult> FacebookBinder::Bind(std::string token, std::optional<std::string> selectedState,
                                             bool updateToken) {
    BindFbRequest request;
    // Has to come before the next line, because it refreshes the access token.
    request.fbLoginParams.faceBookUserId = co_await GetBindIdentifier();
    request.fbLoginParams.facebookAccessToken = _accessToken;
    request.selectedState = selectedState;
    request.updateToken = updateToken;
    request.ssaToken = token;
    co_return co_await request.SendAsync(*_sync.networkClient);
}

KVODAuthentication& GooglePlayGamesBinder::GetAuthenticationInstance() const {
    return Services::GoogleGames();
}

Task<SsaRestBindResult> GooglePlayGamesBinder::Bind(std::string token, std::optional<std::string> selectedState,
                                                    bool updateToken) {
    BindGoogle2Request request;
    request.googleId = co_await GetBindIdentifier();
    request.accessToken = _accessToken;
    request.selectedState = selectedState;
    request.updateToken = updateToken;
    request.ssaToken = token;
    co_return co_await request.SendAsync(*_sync.networkClient);
}

Task<std::string> GoogleAdvertisementBinder::GetBindIdentifier() {
    // Players who forbid tracking all have the id 00000000-0000-….
    const std::string& id = _sync.advertisementId;
    // An empty id also counts as none; one character other than 0 or a hyphen is enough to keep
    // it.
    co_return id.find_first_not_of("0-") == std::string::npos ? "" : id;
}

std::string GoogleAdvertisementBinder::GetProtectedIdentifier(const std::string& identifier) {
    // Puts the CRC-32 in front as a decimal number, without padding or separator: "123456789"
    // becomes "3421780262123456789".
    return std::to_string(libdeflate_crc32(0, identifier.data(), identifier.size())) + identifier;
}

Task<SsaRestBindResult> GoogleAdvertisementBinder::Bind(std::string token, std::optional<std::string> selectedState,
                                                        bool updateToken) {
    BindGoogleAdvRequest request;
    const std::string identifier = co_await GetBindIdentifier();
    request.googleAdvId = GetProtectedIdentifier(identifier);
    request.selectedState = selectedState;
    request.updateToken = updateToken;
    request.ssaToken = token;
    co_return co_await request.SendAsync(*_sync.networkClient);
}

Binders::Binders(Synchronization& sync) {
    // Still registered although obsolete, so code that offers networks to the player has to check
    // obsolete().
    _binders.emplace_back(SsaSNType::G_ADV, std::make_unique<GoogleAdvertisementBinder>(sync));
    _binders.emplace_back(SsaSNType::G, std::make_unique<GooglePlayGamesBinder>(sync));
    _binders.emplace_back(SsaSNType::F, std::make_unique<FacebookBinder>(sync));
}

// The binder stays owned by this object. Null for a network without one, such as NONE.
Binder* Binders::Find(SsaSNType network) const {
    const auto* binder = _binders.Find(network);
    return binder ? binder->get() : nullptr;
}
