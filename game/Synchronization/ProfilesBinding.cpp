/*
 * Binds the account to a login or releases it, and takes over the account that the server returns.
 * A bind uploads pending changes if asked to, lets the player sign in, waits for other uploads and
 * then sends its request under a block. The answer is a new token, an account or a conflict; a
 * conflict decided here leads to a second bind that names the chosen save. A returned token and
 * user id are saved before any state is applied, so that following uploads go to the right
 * account.
 */
#include "game/Synchronization/ProfilesBinding.h"

#include "engine/Core/Clock.h"
#include "game/Synchronization/Synchronization.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>

// Exceptions from the bind become Failure here, so callers only have to look at the result.
Task<BindResult> ProfilesBinding::BindSocialNetwork(SsaSNType network, BindOptions options) {
    try {
        co_return co_await TryToBind(network, options);
    } catch (const NetworkException&) {
        Tirvo::LogError(
            "Something went wrong with Bind request.\nResult: " + _sync.DescribeSafely(std::current_exception()),
            LogChannel);
    } catch (...) {
        Tirvo::LogError("Bind failed with exception:\n" + _sync.DescribeSafely(std::current_exception()), LogChannel);
    }
    co_return BindResult::Failure;
}

Task<BindResult> ProfilesBinding::TryToBind(SsaSNType network, BindOptions options) {
    if (!_sync.enabledNetworkTypes.contains(network)) {
        Tirvo::LogError(fmt::format("You're trying to bind to social network that's not enabled: {}", NameOf(network)),
                        LogChannel);
        co_return BindResult::Failure;
    }
    Binder* const binder = _binders.Find(network);
    if (!binder) {
        Tirvo::LogError(fmt::format("Cannot find binder for social network type {}", NameOf(network)), LogChannel);
        co_return BindResult::Failure;
    }
    // A caller that holds a block must leave this option off. Otherwise the wait further down
    // would be for its own block, and would fail after the longest wait.
    if (options.waitForStateRequest) {
        const bool isSent = co_await _sync.stateManagement.SendPartialStateImmediatelyAsync();
        if (!isSent) {
            Tirvo::LogError("Partial state before synchronization failed", LogChannel);
            co_return BindResult::Failure;
        }
    }
    if (!co_await binder->IsAvailableAsync()) {
        Tirvo::LogError("binder.IsAvailableAsync returned false", LogChannel);
        co_return BindResult::Failure;
    }
    // Signing in may have taken minutes, and an upload may be under way again.
    PartialStateRequestsBlocker& blocker = _sync.partialStateRequestsBlocker;
    // A loop, because another upload may have taken a new block before this coroutine runs again.
    while (options.waitForStateRequest && blocker.isBlocked())
        if (!co_await blocker.WaitForSyncronizationRequestsUnblock()) co_return BindResult::Failure;

    // There is no co_await between the last check and this line, so no other coroutine on this
    // thread can begin an upload in between.
    const auto block = _sync.Block();
    bool hasLoggedOut = false;
    // At most two attempts. The second follows only when the first failed for a reason that
    // registering again or logging out may remove.
    for (bool isSecond = false;; isSecond = true) {
        bool isUnknown = false;
        try {
            co_return co_await SendBindRequestAndProcessResult(*binder, network, options);
        } catch (const NetworkException& exception) {
            if (hasLoggedOut) {
                Tirvo::LogError("Something went wrong with google play games Bind request after logout.\nResult: " +
                                    _sync.DescribeSafely(std::current_exception()),
                                LogChannel);
                co_return BindResult::Failure;
            }
            // The server doesn't know the device any more, so it has to register again first.
            isUnknown = exception.code == SynchronizationError::WrongToken && options.waitForStateRequest;
            // The order of the conditions matters: Logout runs only after a refused login on the
            // first attempt, and only its success allows another try.
            hasLoggedOut =
                !isSecond && exception.code == SynchronizationError::CantLoginUserUsingSN && binder->Logout();
            if (isSecond || !(isUnknown || hasLoggedOut)) throw;
        }
        // Stands after the handler because C++ doesn't allow co_await inside a catch block.
        if (isUnknown) co_await _sync.tokenErrorsHandler.InstallAfterWrongTokenAsync();
    }
}

Task<BindResult> ProfilesBinding::SendBindRequestAndProcessResult(Binder& binder, SsaSNType network,
                                                                  BindOptions options) {
    const SsaRestBindResult answer = co_await SendBindRequest(binder, options.selectedState);
    // With only a new token there is no state to compare, and the items stay as they are.
    if (answer.ifUpdateToken) {
        _sync.metadataStorage->token(answer.ifUpdateToken->token);
        _sync.metadataStorage->Save();
        co_return BindResult::Success;
    }
    if (answer.ifBindOk) {
        co_await TakeAccount(*answer.ifBindOk, options.choice);
        if (!options.selectedState) _sync.currentStateBound();
        co_return BindResult::Success;
    }
    if (!answer.ifConflict) co_return BindResult::Failure;
    // Without a known date nothing can be decided here, so the general conflict resolution takes
    // over.
    if (options.knownSaveDate.empty())
        co_return co_await _sync.conflictsResolution.ResolveBindConflictAsync(*answer.ifConflict, network);

    auto choices = ConflictsResolution::GetLocalAndServer(*answer.ifConflict);
    // The server's save still has the date that the caller knows, so nothing newer was stored
    // there and the device's save can replace it. Any other date means that the server has changed
    // since.
    const bool isBehind = choices.Server.State.playerState[StateKeys::LastSaved] == options.knownSaveDate;
    if (!isBehind && !options.forceResolutionToServer)
        co_return co_await _sync.conflictsResolution.ResolveBindConflictAsync(*answer.ifConflict, network);
    // An unchanged server save leads to Local even when forceResolutionToServer is set; that flag
    // only counts when the dates differ.
    const BindOptions decided{
        .selectedState = isBehind ? choices.Local.Key : choices.Server.Key,
        .choice = isBehind ? ConflictResolutionResult::Local : ConflictResolutionResult::Server,
    };
    co_return co_await BindSocialNetwork(network, decided);
}

/// When the answer to a choice is lost, the server may have assigned another save to the device. Later uploads must not
/// be mixed into that one.
Task<SsaRestBindResult> ProfilesBinding::SendBindRequest(Binder& binder, std::optional<std::string> selectedState) {
    ISynchronizationMetadataStorage& metadata = *_sync.metadataStorage;
    const std::int64_t stateId = metadata.stateId();
    // Does nothing without a selected state, since only a choice between saves can move the device
    // to another one.
    const auto setStateId = [&](std::int64_t id) {
        if (!selectedState) return;
        metadata.stateId(id);
        metadata.Save();
    };
    // Written to disk before sending, so that the mark remains even if the game ends before the
    // answer comes. FitMetadataToSave keeps it at the next start.
    setStateId(UnknownStateId);
    try {
        const SsaRestBindResult answer = co_await binder.Bind(metadata.token(), selectedState, false);
        // Without an accepted bind the device still has its old save, so an id of 41 becomes 41
        // again. After an accepted one the mark stays until TakeAccount has dealt with the
        // returned state.
        if (!answer.ifBindOk) setStateId(stateId);
        co_return answer;
    } catch (const NetworkException& exception) {
        // An error code shows that the server has answered and refused. An empty code leaves the
        // outcome open, so the mark stays.
        if (!exception.code.empty()) setStateId(stateId);
        throw;
    }
}

Task<> ProfilesBinding::TakeAccount(SsaRestInstallResult account, std::optional<ConflictResolutionResult> choice) {
    ISynchronizationMetadataStorage& metadata = *_sync.metadataStorage;
    const SsaRestLongUserState& server = account.playerState;
    // A save that belongs to another account is still stored there.
    const bool isGivenUp = metadata.socialNetworkType() == SsaSNType::NONE;
    metadata.token(account.token);
    metadata.userId(server.userId);
    metadata.Save();

    // Checked before the choice, so that even a choice of the server's save can't replace the
    // device's items with an empty state.
    if (IsEmpty(server.playerState)) {
        metadata.ApplyMetadataFromState(server);
        co_await _sync.launchFlow.SendFullStateAsync(false, false);
    } else if (choice == ConflictResolutionResult::Local || (!choice && metadata.HasComeFrom(server))) {
        _sync.stateManagement.KeepState(server);
    } else if (!choice) {
        // Nobody has chosen yet and the server's state is foreign to this device, so it is an
        // ordinary state conflict.
        co_await _sync.conflictsResolution.ResolveStateConflictAndSynchronizeGameStateAsync(server);
    } else if (isGivenUp) {
        // The server's save was chosen, and the old account has no login through which the player
        // could get back to it. The local save is therefore given up, not just replaced.
        co_await _sync.stateManagement.GiveUpLocalStateFor(server);
    } else {
        co_await _sync.stateManagement.ApplyState(server);
    }
}

Task<bool> ProfilesBinding::UnbindSocialNetwork() {
    // The account keeps the server's copy, so that has to be complete.
    if (!co_await _sync.stateManagement.SendPartialStateImmediatelyAsync()) co_return false;
    PartialStateRequestsBlocker& blocker = _sync.partialStateRequestsBlocker;
    // Another upload may begin while the partial state is being sent, so the wait is repeated
    // until no block is left.
    while (blocker.isBlocked())
        if (!co_await blocker.WaitForSyncronizationRequestsUnblock()) co_return false;
    const auto block = _sync.Block();
    try {
        UnBindSnRequest request;
        request.ssaToken = _sync.metadataStorage->token();
        const SsaRestInstallResult answer = co_await SendUntilAnswered(request);
        _sync.metadataStorage->token(answer.token);
        _sync.metadataStorage->userId(answer.playerState.userId);
        _sync.metadataStorage->Save();
        co_await _sync.stateManagement.ApplyState(answer.playerState);
        // The items have just come from the server, so a conflict is settled in its favour without
        // asking. The result is ignored because the unbinding itself is already done.
        co_await _sync.launchFlow.SendFullStateAsync(true, false);
        co_return true;
    } catch (const Error&) {
        // The player is told, and can try again.
    }
    co_return false;
}

/// The answer may be lost although the request was carried out. The server carries out a repeated request only once.
Task<SsaRestInstallResult> ProfilesBinding::SendUntilAnswered(UnBindSnRequest request) {
    constexpr int mostSends = 3;
    // Looked at only after a failed attempt, and never cuts one short: an attempt begun at second
    // 25 may run well past second 30.
    const double end = Clock::SinceStart() + PartialStateRequestsBlocker::LongestWait;
    for (int sends = 1;; ++sends) {
        try {
            co_return co_await request.SendAsync(*_sync.networkClient);
        } catch (const NetworkException& exception) {
            // On a bad connection a single attempt can take minutes, while the player sees "Please wait".
            if (!exception.code.empty() || sends == mostSends || Clock::SinceStart() > end) throw;
        }
        // The constant is in milliseconds and Delay takes seconds. The decimal point in the
        // divisor keeps fractions of a second.
        co_await Tasks::Delay(StateManagement::FailedRequestsRepeatDelayMS / 1000.);
    }
}

// Obsolete logins are only left out of this list. TryToBind doesn't check for them, so existing
// accounts can still be bound through one.
std::vector<SsaSNType> ProfilesBinding::GetAvailableSocialNetworks() const {
    std::vector<SsaSNType> networks;
    for (const auto& [network, binder] : _binders.GetCurrentPlatformBinders())
        if (_sync.enabledNetworkTypes.contains(network) && !binder->obsolete()) networks.push_back(network);
    return networks;
}

// An account that is bound through an obsolete or disabled login counts as not logged in.
bool ProfilesBinding::IsLoggedIn() const {
    const std::vector<SsaSNType> networks = GetAvailableSocialNetworks();
    return std::find(networks.begin(), networks.end(), _sync.metadataStorage->socialNetworkType()) != networks.end();
}

bool ProfilesBinding::IsEmpty(const SsaPublicPlayerState& state) {
    const auto version = state.find(StateKeys::Version);
    // Only the version counts, whatever other items there are: a missing one or "0.0.0" means
    // empty, while "0.0.1" is a real save.
    return version == state.end() || version->second == "0.0.0";
}
