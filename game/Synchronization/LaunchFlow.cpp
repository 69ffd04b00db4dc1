/*
 * Brings the device's save and the server's into agreement at the start. The metadata is first
 * fitted to the save file; then a device without a token registers, while one with a token uploads
 * its full state. On both paths a conflict goes to conflictsResolution, whose answer decides
 * whether the start succeeds. Registering and uploading each hold a block, and both log exceptions
 * and turn them into false, so that a later call can start again.
 */
#include "game/Synchronization/LaunchFlow.h"

#include "game/Protocol/ProtocolUtils.h"
#include "game/Synchronization/Synchronization.h"
#include "game/Utils/Tirvo.h"

Task<bool> LaunchFlow::StartSynchronizationAsync() {
    // Only a start that threw or gave false is replaced. Get is reached only for a task that has
    // ended without an exception.
    const bool hasFailed = _start && _start.IsDone() && (_start.HasFailed() || !_start.Get());
    if (!_start || hasFailed) _start = Start();
    return _start;
}

/// The metadata may describe a later save file that was lost. An upload under its id would replace the server's copy.
void LaunchFlow::FitMetadataToSave() {
    ISynchronizationMetadataStorage& metadata = *_sync.metadataStorage;
    const std::optional<SaveOrigin> origin = _sync.stateStorage->Origin();
    // The file is at least as new as the metadata, so only the counter catches up: file 7 and
    // metadata 5 gives 7. With file 5 and metadata 7, the code below goes back.
    if (origin && origin->Exchange >= metadata.exchange()) return metadata.exchange(origin->Exchange);
    if (metadata.token().empty()) return;
    SaveOrigin older = origin.value_or(SaveOrigin());
    // The unknown id marks a bind whose outcome was never heard. It has to survive going back, or
    // the next upload would claim to be based on a state that may belong to another save.
    if (origin && metadata.stateId() == ProfilesBinding::UnknownStateId) older.StateId = metadata.stateId();
    metadata.GoBackTo(older);
}

Task<bool> LaunchFlow::Start() {
    FitMetadataToSave();
    // Read after the fitting, because going back without a state id means that the device has to
    // register again.
    const bool isInstalled = !_sync.metadataStorage->token().empty();
    if (!co_await (isInstalled ? SendFullStateAsync(false, false) : Install())) co_return false;
    gameIsLoaded = true;
    _sync.stateManagement.EnableSendPartialState();
    co_return true;
}

Task<bool> LaunchFlow::Install() {
    // Blocks are counted, so the upload further down can take its own inside this one.
    const auto block = _sync.Block();
    try {
        InstallRequest request;
        request.deviceId = _sync.metadataStorage->deviceId();
        const SsaRestInstallResult answer = co_await request.SendAsync(*_sync.networkClient);
        co_return co_await ProcessInstallResultAsync(answer);
    } catch (...) {
        Tirvo::LogError("Exception during install process:\n" + _sync.DescribeSafely(std::current_exception()));
    }
    co_return false;
}

Task<bool> LaunchFlow::ProcessInstallResultAsync(SsaRestInstallResult installResult) {
    ISynchronizationMetadataStorage& metadata = *_sync.metadataStorage;
    SsaRestLongUserState& server = installResult.playerState;
    // Done first, so that the check for emptiness and the conflict resolution see the same items.
    StateManagement::DropUnreadableItems(server);
    // Saved before the states are compared. If that fails, the next start finds the token and
    // uploads instead of registering again.
    metadata.token(installResult.token);
    metadata.userId(server.userId);
    metadata.Save();

    bool isEqual = false;
    const bool isServerEmpty = server.stateId == 0 || ProfilesBinding::IsEmpty(server.playerState);
    if (isServerEmpty) {
        // The server has lost the save. It gets the device's, instead of emptying the device.
        metadata.ApplyMetadataFromState(server);
        // The upload reads its token and last state id from the metadata, which therefore had to
        // take over the account first.
        isEqual = co_await SendFullStateAsync(false, false);
    } else {
        isEqual = co_await _sync.conflictsResolution.ResolveStateConflictAndSynchronizeGameStateAsync(server);
    }
    if (isEqual) co_await BindGoogleAdvIfNeededAsync();
    co_return isEqual;
}

Task<bool> LaunchFlow::SendFullStateAsync(bool forceServerIfConflict, bool forceReloadIfResolvedToServer) {
    const auto block = _sync.Block();
    try {
        co_return co_await TryToSendFullState(forceServerIfConflict, forceReloadIfResolvedToServer);
    } catch (...) {
        Tirvo::LogError("Exception during send full state process:\n" + _sync.DescribeSafely(std::current_exception()));
    }
    co_return false;
}

Task<bool> LaunchFlow::TryToSendFullState(bool forceServerIfConflict, bool forceReloadIfResolvedToServer) {
    ISynchronizationMetadataStorage& metadata = *_sync.metadataStorage;
    // This one snapshot is both sent and later confirmed. Changes made while the request is under
    // way aren't in it.
    const SsaPublicPlayerState items = _sync.stateStorage->GetFullState();
    co_await _sync.stateManagement.SaveBeforeSending();
    const SsaPublicPlayerState sent = metadata.GetStateCopyWithMetadata(items);
    // The worker gets its own copy, as `sent` is still needed for ConfirmState.
    const auto packing = Tasks::OnWorker([sent] { return ProtocolUtils::ToBinary(sent); });
    SetStateGzipRequest request;
    request.state = co_await packing;
    request.ssaToken = metadata.token();
    request.lastStateId = metadata.stateId();
    if (!_sync.kvodUserId.empty() && !_sync.kvodDeviceToken.empty())
        request.kvodPushInfo = SsaDtoKvodPushInfo{_sync.kvodUserId, _sync.kvodUserId, _sync.kvodDeviceToken};

    const auto answer = co_await _sync.tokenErrorsHandler.SendAndHandleTokenErrorsAsync(request, false);
    if (!answer) co_return true;  // the device and the server have agreed on another state meanwhile
    if (answer->ifBindOk) {
        _sync.stateManagement.ConfirmState(sent, answer->ifBindOk->stateId);
        co_return true;
    }
    // Neither accepted nor in conflict: there is nothing to resolve, so the upload has failed.
    if (!answer->ifConflict) co_return false;
    if (forceServerIfConflict) co_return co_await _sync.conflictsResolution.ForceResolveToServer(*answer->ifConflict);
    co_return co_await _sync.conflictsResolution.ResolveStateConflictAndSynchronizeGameStateAsync(
        *answer->ifConflict, forceReloadIfResolvedToServer);
}

/// For accounts of old versions, which were bound to the device's advertising id.
Task<> LaunchFlow::BindGoogleAdvIfNeededAsync() {
    constexpr SsaSNType network = SsaSNType::G_ADV;
    if (!_sync.enabledNetworkTypes.contains(network)) co_return;
    if (_sync.metadataStorage->socialNetworkType() != network) co_return;
    try {
        GetGAdvStateInfoRequest request;
        request.googleAdvId = _sync.advertisementId;
        const SsaGAdvSnTypePresentInfo answer = co_await request.SendAsync(*_sync.networkClient);
        const BindOptions options;
        // The result isn't used: the start succeeds with or without this bind.
        if (answer.isPresent) co_await _sync.profilesBinding.BindSocialNetwork(network, options);
    } catch (const Error&) {
        // It is tried again at the next start.
    }
}
