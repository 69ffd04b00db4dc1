#include "game/Synchronization/TokenErrorsHandler.h"

#include "engine/Core/Clock.h"
#include "game/Synchronization/Synchronization.h"
#include "game/Utils/Tirvo.h"

INetworkClient& TokenErrorsHandler::Client() const {
    return *_sync.networkClient;
}

std::string TokenErrorsHandler::Token() const {
    return _sync.metadataStorage->token();
}

Task<TokenErrorsHandler::Renewal> TokenErrorsHandler::RenewToken(std::exception_ptr refusal, std::string code,
                                                                 std::string rejectedToken, bool mayWait,
                                                                 std::optional<SsaSNType> network) {
    if (_isRenewing) {
        if (!mayWait) std::rethrow_exception(refusal);
        co_return co_await _renewal.GetTask();
    }
    if (Token() != rejectedToken) co_return BindResult::Success;

    _isRenewing = true;
    _renewal = {};
    const Completion<Renewal> current = _renewal;
    std::exception_ptr failure;
    try {
        _renewal.Complete(co_await RenewToken(code, network));
    } catch (...) {
        failure = std::current_exception();
    }
    _isRenewing = false;
    if (failure) _renewal.Fail(failure);
    co_return current.GetTask().Get();
}

Task<TokenErrorsHandler::Renewal> TokenErrorsHandler::RenewToken(std::string code,
                                                                 std::optional<SsaSNType> chosenNetwork) {
    ISynchronizationMetadataStorage& metadata = *_sync.metadataStorage;
    const bool isDeleted = code == SynchronizationError::AccountDeleted;
    const bool isInstalled = isDeleted || code == SynchronizationError::WrongToken;
    // Another device uses the account now. This one takes it back only when the player touches it: otherwise two open
    // games would take the account from each other every few seconds, and each would reload every time. The choice
    // of a network counts as a touch.
    const bool isInterrupted =
        code == SynchronizationError::OldToken && _sync.launchFlow.gameIsLoaded && !chosenNetwork;
    if (isInterrupted && _sync.waitForPlayer) co_await _sync.waitForPlayer();
    const SsaSNType networkBefore = metadata.socialNetworkType();
    if (isInstalled) co_await InstallAfterWrongTokenAsync(isDeleted);
    // A server that has lost the account, or has deleted it without an answer, knows no login for it any more.
    if (isInstalled && !isDeleted && networkBefore != SsaSNType::NONE && !_sync.IsLoggedIn())
        _sync.signedOutAfterAll(networkBefore);

    BindResult result = BindResult::Failure;
    const std::int64_t stateId = metadata.stateId();
    const std::string account = metadata.userId();
    const SsaSNType network = chosenNetwork.value_or(metadata.socialNetworkType());
    if (network != SsaSNType::NONE && Clock::SinceStart() >= _nextBind) {
        const BindOptions options;
        result = co_await _sync.profilesBinding.TryToBind(network, options);
        const bool isBound = result == BindResult::Success;
        if (!isBound) _nextBind = Clock::SinceStart() + PauseAfterFailedBind;
        if (!isBound && code == SynchronizationError::OldToken) _refusedToken = Token();
    }
    // The game has been unloaded for the other device's save and is about to reload: the player is told why.
    if (isInterrupted && !_sync.launchFlow.gameIsLoaded)
        co_await _sync.gameWillReloadAfterErrorPopup.InvokeWhenAllAsync();
    const bool isOutdated = isInstalled || metadata.stateId() != stateId || metadata.userId() != account;
    if (isOutdated) co_return std::nullopt;
    co_return result;
}

Task<BindResult> TokenErrorsHandler::SignInAgain(SsaSNType network) {
    _nextBind = 0;
    try {
        const Renewal renewal = co_await RenewToken({}, SynchronizationError::OldToken, Token(), true, network);
        co_return renewal.value_or(BindResult::Success);
    } catch (...) {
        Tirvo::LogError("Signing in again failed: " + _sync.DescribeSafely(std::current_exception()),
                        Synchronization::LogChannel);
    }
    co_return BindResult::Failure;
}

Task<> TokenErrorsHandler::InstallAfterWrongTokenAsync(bool isAccountDeleted) {
    InstallRequest request;
    request.deviceId = _sync.metadataStorage->deviceId();
    const SsaRestInstallResult answer = co_await request.SendAsync(Client());
    if (isAccountDeleted) {
        // Not before the answer: each attempt without a connection would show the message again.
        co_await _sync.accountWasDeleted.InvokeWhenAllAsync();
        // Before the new token is stored: a phone that is switched off in between then gets the same refusal again.
        co_await _sync.stateManagement.ApplyState(answer.playerState);
    }
    if (!co_await _sync.launchFlow.ProcessInstallResultAsync(answer))
        throw Error("Something went wrong during wrong token handling");
}
