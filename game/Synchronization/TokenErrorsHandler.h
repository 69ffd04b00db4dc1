#pragma once

#include "game/Protocol/ClientRequest.h"

class Synchronization;

/// Sends requests that carry the account's token, and gets a new token when the server rejects the old one.
class TokenErrorsHandler {
public:
    /// After the player refused to sign in again he isn't asked for so many seconds.
    static constexpr double PauseAfterFailedBind = 600;

    explicit TokenErrorsHandler(Synchronization& sync) : _sync(sync) {}

    /// Goes a second time, with the new token. Nothing when it would have said something outdated by then, because
    /// the device and the server have agreed on another state meanwhile; and when there is no new token, unless the
    /// request is to be repeated all the same. Every other error is the request's own.
    template <class T>
    Task<std::optional<T>> SendAndHandleTokenErrorsAsync(ClientRequestWithToken<T>& request, bool repeatRequestOnError);

    /// The server doesn't know the device any more, and has to learn what it has; but what the player has deleted
    /// elsewhere, the device forgets as well.
    Task<> InstallAfterWrongTokenAsync(bool isAccountDeleted = false);

private:
    enum class Renewal { Impossible, Done, MadeRequestOutdated };

    INetworkClient& Client() const;
    std::string Token() const;
    /// One at a time. Who isn't to be repeated may belong to the one that is running, and isn't kept waiting.
    Task<Renewal> RenewToken(std::exception_ptr refusal, std::string code, std::string rejectedToken, bool mayWait);
    Task<Renewal> RenewToken(std::string code);

    Synchronization& _sync;
    Completion<Renewal> _renewal;
    bool _isRenewing = false;
    double _nextBind = 0;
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
    if (renewal == Renewal::MadeRequestOutdated) co_return std::nullopt;
    if (renewal == Renewal::Impossible && !repeatRequestOnError) co_return std::nullopt;
    request.UpdateRequestId();
    request.ssaToken = Token();
    co_return co_await request.SendAsync(Client());
}
