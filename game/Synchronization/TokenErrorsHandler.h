#pragma once

#include "game/Protocol/ClientRequest.h"
#include "game/Protocol/PlayerState.h"
#include "game/Synchronization/ProfilesBinding.h"

class Synchronization;

/// Sends requests that carry the account's token, and gets a new token when the server rejects the old one.
class TokenErrorsHandler {
public:
    /// For this many seconds after a refused sign-in the player isn't asked again.
    static constexpr double PauseAfterFailedBind = 600;

    explicit TokenErrorsHandler(Synchronization& sync) : _sync(sync) {}

    /// Repeats a request whose token was rejected with a new one. The result is empty when the request is outdated by
    /// then, because the device and the server have agreed on another state, or when there is no new token and
    /// `repeatRequestOnError` is off. Raises all other errors of the request.
    template <class T>
    Task<std::optional<T>> SendAndHandleTokenErrorsAsync(ClientRequestWithToken<T>& request, bool repeatRequestOnError);

    /// Registers the device again when the server doesn't know it any more, and uploads the save. If the account was
    /// deleted on another device, the save is deleted here, too.
    Task<> InstallAfterWrongTokenAsync(bool isAccountDeleted = false);

    /// The player has closed the sign-in that the account needs, or it has failed. Until then nothing can be uploaded.
    bool IsSignInMissing() const { return !_refusedToken.empty() && _refusedToken == Token(); }
    /// Offers that sign-in again, also at another network. The game has to reload after a success.
    Task<BindResult> SignInAgain(SsaSNType network);

private:
    /// Empty when the request is outdated, because the device and the server have agreed on another state.
    using Renewal = std::optional<BindResult>;

    INetworkClient& Client() const;
    std::string Token() const;
    /// Only one renewal runs at a time. Without `mayWait` a request doesn't wait for it, as it may be a part of it. An
    /// empty network stands for the account's own.
    Task<Renewal> RenewToken(std::exception_ptr refusal, std::string code, std::string rejectedToken, bool mayWait,
                             std::optional<SsaSNType> network = {});
    Task<Renewal> RenewToken(std::string code, std::optional<SsaSNType> chosenNetwork);

    Synchronization& _sync;
    Completion<Renewal> _renewal;
    bool _isRenewing = false;
    double _nextBind = 0;
    std::string _refusedToken;  ///< the last one that a sign-in should have renewed
};

// ---------------------------------------------------------------------------------------------------------------------

template <class T>
Task<std::optional<T>> TokenErrorsHandler::SendAndHandleTokenErrorsAsync(ClientRequestWithToken<T>& request,
                                                                         bool repeatRequestOnError) {
    std::exception_ptr refusal;
    std::string code;
    try {
        co_return co_await request.SendAsync(Client());
    } catch (const NetworkException& exception) {
        code = exception.code;
        if (code != "WRONG_TOKEN" && code != "OLD_TOKEN" && code != "ACCOUNT_DELETED") throw;
        refusal = std::current_exception();
    }
    const Renewal renewal = co_await RenewToken(refusal, code, request.ssaToken, repeatRequestOnError);
    if (!renewal || (renewal != BindResult::Success && !repeatRequestOnError)) co_return std::nullopt;
    request.UpdateRequestId();
    request.ssaToken = Token();
    co_return co_await request.SendAsync(Client());
}
