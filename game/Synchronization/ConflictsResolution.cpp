#include "game/Synchronization/ConflictsResolution.h"

#include "game/Synchronization/Synchronization.h"
#include "game/Utils/Tirvo.h"

using Result = ConflictResolutionResult;

ConflictsResolution::Choices ConflictsResolution::GetLocalAndServer(const SsaRestBindConflict& conflict) {
    Choices choices;
    for (const auto& [key, state] : conflict.conflictChoices)
        (key == conflict.clientStateId ? choices.Local : choices.Server) = {key, state};
    if (choices.Local.Key.empty() || choices.Server.Key.empty()) throw Error("the conflict has only one side");
    StateManagement::DropUnreadableItems(choices.Server.State);
    return choices;
}

Task<Result> ConflictsResolution::ResolveConflictAsync(SsaRestLongUserState local, SsaRestLongUserState server,
                                                       bool bindConflict, Rule autoConflictResolutionFunc) {
    IConflictResolver& resolver = *_sync.conflictResolutionMethods;
    Result result = Result::ResolutionNotAvailable;
    try {
        result = (resolver.*autoConflictResolutionFunc)(local, server);
    } catch (const Error&) {
        // The rules can't compare a save that they can't read, so the player decides.
        Tirvo::LogError("A save can't be compared: " + Describe(std::current_exception()), LogChannel);
    }
    if (result != Result::ResolutionNotAvailable) co_return result;
    co_return co_await resolver.ResolveConflictManuallyAsync(local, server, bindConflict);
}

/// A state that this device sent or took over last is older than the device's save. Any other state comes from another
/// device: without progress of its own this device takes it over, otherwise the player decides.
Task<Result> ConflictsResolution::ResolveStateConflictAsync(SsaRestLongUserState server) {
    const ISynchronizationMetadataStorage& metadata = *_sync.metadataStorage;
    if (metadata.HasComeFrom(server)) co_return Result::Local;
    // After a binding whose answer was lost it is unknown which save the server holds for this device.
    const bool isDoubtful = metadata.hasUnheardProgress() || metadata.stateId() == ProfilesBinding::UnknownStateId;
    const Rule rule =
        isDoubtful ? &IConflictResolver::TryToResolveBindConflict : &IConflictResolver::TryToResolveStateConflict;
    const SsaRestLongUserState local = _sync.stateManagement.DescribeLocalState();
    const Result result = co_await ResolveConflictAsync(local, server, false, rule);
    if (result == Result::Local) _sync.conflictResolutionMethods->OnStateGivenUp(server.playerState);
    co_return result;
}

Task<bool> ConflictsResolution::ResolveStateConflictAndSynchronizeGameStateAsync(SsaRestLongUserState server) {
    const Result result = co_await ResolveStateConflictAsync(server);
    if (result == Result::Local) {
        _sync.metadataStorage->ApplyMetadataFromState(server);
        co_return co_await _sync.launchFlow.SendFullStateAsync(false, false);
    }
    if (result == Result::Server) co_await _sync.stateManagement.GiveUpLocalStateFor(server);
    if (result == Result::UpToDate) _sync.stateManagement.KeepState(server);
    co_return result == Result::Server || result == Result::UpToDate;
}

Task<bool> ConflictsResolution::ResolveStateConflictAndSynchronizeGameStateAsync(SsaRestBindConflict conflict,
                                                                                 bool forceReloadIfResolvedToServer) {
    if (conflict.conflictChoices.size() == 1) {
        const Choice only{conflict.conflictChoices.front().first, conflict.conflictChoices.front().second};
        co_return co_await ResolveSingleChoiceConflict(only);
    }

    const Choices choices = GetLocalAndServer(conflict);
    const Result result = co_await ResolveStateConflictAsync(choices.Server.State);
    if (result == Result::Local || result == Result::UpToDate) {
        const SsaSNType networkBefore = _sync.metadataStorage->socialNetworkType();
        const bool isDone = co_await SendConflictResolutionRequestAndApplyStateAsync(choices.Local.Key, true);
        // The answer to an earlier sign-out was lost, although it was carried out.
        if (isDone && networkBefore != SsaSNType::NONE && !_sync.IsLoggedIn()) _sync.signedOutAfterAll(networkBefore);
        co_return isDone;
    }
    if (result != Result::Server) co_return false;

    // The game will reload in any case, so what is played until the answer would be lost.
    if (forceReloadIfResolvedToServer) co_await _sync.InvokeUnloadGameAsync();
    const bool isDone = co_await SendConflictResolutionRequestAndApplyStateAsync(choices.Server.Key, false);
    // After a failure, too: the next start then repeats the resolution.
    if (forceReloadIfResolvedToServer) {
        Tirvo::LogError(
            fmt::format("Forcing a reload after an attempt to resolve to server. Resolution attempt success: {}",
                        isDone ? "True" : "False"),
            LogChannel);
        co_await _sync.ForceReloadGame();
    }
    co_return isDone;
}

Task<bool> ConflictsResolution::ForceResolveToServer(SsaRestBindConflict conflict) {
    const bool isSingle = conflict.conflictChoices.size() == 1;
    const std::string key = isSingle ? conflict.conflictChoices.front().first : GetLocalAndServer(conflict).Server.Key;
    co_return co_await SendConflictResolutionRequestAndApplyStateAsync(key, false);
}

/// The server offers only its own state: it has signed the device out of its account.
Task<bool> ConflictsResolution::ResolveSingleChoiceConflict(Choice choice) {
    try {
        co_return co_await SignOutByServer(choice);
    } catch (...) {
        Tirvo::LogError("A sign-out by the server failed: " + _sync.DescribeSafely(std::current_exception()),
                        LogChannel);
    }
    co_return false;
}

Task<bool> ConflictsResolution::SignOutByServer(Choice choice) {
    const SsaSNType networkBefore = _sync.metadataStorage->socialNetworkType();
    const bool hasUnheardProgress = _sync.metadataStorage->hasUnheardProgress();
    _sync.sendDeviceKnockedOutAnalytics(networkBefore);
    // Usually the server returns the device's own state, and the player may have made progress since.
    const bool isOwn = _sync.metadataStorage->HasComeFrom(choice.State);
    if (!co_await SendConflictResolutionRequestAndApplyStateAsync(choice.Key, isOwn)) co_return false;
    co_await _sync.InvokeUnloadGameAsync();
    co_await _sync.showSignOutMessage.InvokeWhenAllAsync(_sync.metadataStorage->socialNetworkType());
    const bool isSent = co_await _sync.launchFlow.SendFullStateAsync(false, false);
    if (networkBefore == SsaSNType::NONE) co_return true;

    const BindOptions options{
        .forceResolutionToServer = !hasUnheardProgress,
        .knownSaveDate = choice.State.playerState[StateKeys::LastSaved],
    };
    if (co_await _sync.profilesBinding.BindSocialNetwork(networkBefore, options) == BindResult::Success) co_return true;
    co_await _sync.showLocalProfileMessage.InvokeWhenAllAsync(networkBefore);
    // If only the answer to the sign-in was lost, the server may have given this device another save.
    if (_sync.metadataStorage->stateId() == ProfilesBinding::UnknownStateId) co_return false;
    co_return isSent;
}

Task<bool> ConflictsResolution::SendConflictResolutionRequestAndApplyStateAsync(std::string selectedKey,
                                                                                bool isResolvingToLocal) {
    try {
        ResolveStateConflictWithFullStateRequest request;
        request.ssaToken = _sync.metadataStorage->token();
        request.selectedStateId = selectedKey;
        const SsaRestInstallResult answer = co_await request.SendAsync(*_sync.networkClient);
        _sync.metadataStorage->token(answer.token);
        _sync.metadataStorage->userId(answer.playerState.userId);
        _sync.metadataStorage->Save();
        if (isResolvingToLocal) {
            _sync.stateManagement.KeepState(answer.playerState);
        } else {
            co_await _sync.stateManagement.GiveUpLocalStateFor(answer.playerState);
        }
        co_return true;
    } catch (...) {
        Tirvo::LogError("ResolveSendStateConflict-Error:\n" + _sync.DescribeSafely(std::current_exception()),
                        LogChannel);
    }
    co_return false;
}

Task<BindResult> ConflictsResolution::ResolveBindConflictAsync(SsaRestBindConflict conflict, SsaSNType network) {
    if (conflict.conflictChoices.size() == 1) {
        const BindOptions only{.selectedState = conflict.conflictChoices.front().first, .choice = Result::Server};
        co_return co_await _sync.profilesBinding.BindSocialNetwork(network, only);
    }
    Choices choices = GetLocalAndServer(conflict);
    // If nothing could be uploaded before this sign-in, the server's copy is an older save, or another device's. So the
    // player is shown this device's own, without the name of a network that doesn't have it. The name is also left out
    // when the two saves belong to different accounts of one network.
    SsaRestLongUserState& own = choices.Local.State;
    own.playerState = _sync.stateManagement.DescribeLocalState().playerState;
    if (_sync.IsSignInMissing() || (own.sn && own.sn->type == network)) own.sn.reset();
    Result result = co_await ResolveConflictAsync(choices.Local.State, choices.Server.State, true,
                                                  &IConflictResolver::TryToResolveBindConflict);
    if (result == Result::BindCanceled) co_return BindResult::Canceled;
    if (result == Result::ResolutionNotAvailable) co_return BindResult::Failure;
    if (result == Result::UpToDate) result = Result::Local;

    const bool isLocal = result == Result::Local;
    const BindOptions options{.selectedState = isLocal ? choices.Local.Key : choices.Server.Key, .choice = result};
    const BindResult bound = co_await _sync.profilesBinding.BindSocialNetwork(network, options);
    if (isLocal && bound == BindResult::Success) {
        _sync.conflictResolutionMethods->OnStateGivenUp(choices.Server.State.playerState);
        _sync.currentStateBound();
    }
    co_return bound;
}
