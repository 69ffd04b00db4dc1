/*
 * Finds the items that differ from the server's last known copy, `_localState`, uploads them, and
 * keeps that copy in step with the answers. The frame update starts SendPartialState, which holds
 * the requests blocker, compares, saves to the disk and repeats one request until it is answered.
 * A refused state id leads to a full upload through the launch flow; after too long a silence the
 * server's state id is asked for first. Keys are cleared when an upload starts, and RequireAgain
 * puts them back after a refusal or an unexpected error.
 */
#include "game/Synchronization/StateManagement.h"

#include "engine/Core/Clock.h"
#include "game/Extensions/CollectionExtensions.h"
#include "game/Synchronization/Synchronization.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>

namespace {

// 3000 / 1000. gives 3 seconds; the decimal point keeps the division from being one of integers.
constexpr double RepeatDelay = StateManagement::FailedRequestsRepeatDelayMS / 1000.;
/// Seconds. What was played during a longer upload isn't replaced by another phone's save without a question.
constexpr double LongUpload = 60;

/// The code with which the server refuses a wrong state id; "" for any other error.
std::string FindStateConflict(const std::exception_ptr& error) {
    // An exception_ptr can only be examined by type when it is thrown again.
    try {
        std::rethrow_exception(error);
    } catch (const NetworkException& exception) {
        const bool isConflict = exception.code == SynchronizationError::StateConflict ||
                                exception.code == SynchronizationError::WrongStateVersion;
        return isConflict ? exception.code : "";
    } catch (...) {
        return "";
    }
}

void DropMetadata(SsaPublicPlayerState& state) {
    std::erase_if(state, [](const auto& item) { return StateKeys::IsMetadataKey(item.first); });
}

}  // namespace

void StateManagement::RequireSynchronization(bool important, const std::vector<std::string>& keys) {
    RequireAgain(important, {keys.begin(), keys.end()});
}

void StateManagement::RequireAgain(bool important, const Keys& keys) {
    // Importance is only ever added here, so a later unimportant call can't cancel an important
    // one that still waits.
    _synchronizationImportant |= important;
    _partialStateKeys.insert(keys.begin(), keys.end());
    _partialStateKeys.erase("");
}

void StateManagement::EnableSendPartialState() {
    _setPartialStateEnabled = true;
    // Puts the first unimportant upload a whole interval away. An important one that was required
    // earlier goes out with the next frame.
    _lastStateSynchronizationTime = Clock::SinceStart();
}

void StateManagement::SendPartialStateIfDue() {
    // The noted keys and importance stay as they are, and are used once the blocker is free.
    if (_sync.partialStateRequestsBlocker.isBlocked() || !_setPartialStateEnabled) return;
    const double next = _lastStateSynchronizationTime + _sync.synchronizationRequestInterval;
    // With an interval of 10 seconds, an attempt that began at 100 makes the next unimportant one
    // due after 110. Attempts that found nothing to send count as well.
    if (_synchronizationImportant || Clock::SinceStart() > next) SendPartialState().Forget();
}

Task<bool> StateManagement::SendPartialStateImmediatelyAsync() {
    PartialStateRequestsBlocker& blocker = _sync.partialStateRequestsBlocker;
    // Another operation may block again before this task goes on, so the blocker is checked anew
    // after each wait.
    while (blocker.isBlocked())
        if (!co_await blocker.WaitForSyncronizationRequestsUnblock()) co_return false;
    _synchronizationImportant = true;
    // The upload itself isn't awaited, because it can go on repeating for hours. The wait below
    // already ends with false when ReportNoAnswer is called.
    SendPartialState().Forget();
    co_return co_await blocker.WaitForSyncronizationRequestsUnblock();
}

Task<> StateManagement::SendPartialState() {
    const auto block = _sync.Block();
    const bool isImportant = _synchronizationImportant;
    // Copied before the attempt, which clears the member; the handler below needs the keys to
    // require them again.
    const Keys keys = _partialStateKeys;
    try {
        co_await TryToSendPartialState(isImportant, keys);
    } catch (...) {
        Tirvo::LogError(
            "Unexpected exception in synchronization. This is not a normal behaviour, if you see this you should "
            "investigate immediately! Exception:\n" +
                _sync.DescribeSafely(std::current_exception()),
            LogChannel);
        // Not important, so that a lasting error is tried again after the interval and not with
        // every frame.
        RequireAgain(false, keys);
        _sync.partialStateRequestsBlocker.ReportNoAnswer();
    }
    // ReloadIfUnloaded would wait here for the block that this method itself still holds.
    co_await _sync.ReloadAfterUpload();
}

Task<> StateManagement::TryToSendPartialState(bool isImportant, Keys keys) {
    _lastStateSynchronizationTime = Clock::SinceStart();
    // Cleared before the first wait, so that whatever is required during the upload collects for
    // the next one.
    _synchronizationImportant = false;
    _partialStateKeys.clear();

    // As long as the server's copy may be incomplete, a difference can be in an item that nobody
    // has announced, so everything is compared.
    SsaPublicPlayerState items =
        _isLocalStateComplete ? _sync.stateStorage->GetPartialState(keys) : _sync.stateStorage->GetFullState();
    DropMetadata(items);
    const SsaPublicPlayerState changes = CompareWith(_localState, items);
    // If the full state was compared, finding no difference proves that the copy is complete.
    // Later uploads then only look at the announced keys.
    if (changes.empty()) _isLocalStateComplete = true;
    if (!IsWorthSending(changes, isImportant)) co_return;

    co_await SaveBeforeSending();
    // Built only after the save, which may have changed the last save date in the metadata.
    SetPartialStateRequest request;
    request.lastStateId = _sync.metadataStorage->stateId();
    request.ssaToken = _sync.metadataStorage->token();
    request.state = _sync.metadataStorage->GetStateCopyWithMetadata(changes);
    co_await SendPartialUntilResponseIsReceived(request, changes, keys);
}

// The last save date equals the confirmed one only while no upload is unconfirmed. If A is
// confirmed, the next upload gets a new date B, and further ones keep B until the server confirms
// it.
Task<> StateManagement::SaveBeforeSending() {
    ISynchronizationMetadataStorage& metadata = *_sync.metadataStorage;
    // Uploads keep the same date until one is confirmed, so that the device recognises whichever arrived.
    if (metadata.lastSaveDate() == metadata.confirmedSaveDate()) metadata.UpdateLastSavedDate();
    try {
        const Task<> saving = _sync.stateStorage->SaveComparedItems(metadata.stateId(), metadata.confirmedSaveDate());
        // Taken before the wait, as whatever runs during it could change the value.
        metadata.exchange(_sync.stateStorage->Origin()->Exchange);
        co_await saving;
        co_await metadata.SaveInBackground();
        // Reached only when both writes have succeeded.
        _isDateOnDisk = true;
    } catch (const Error& error) {
        // The upload goes on: with a full disk the server has the only copy. It needs another date than the older file
        // has, which would replace it at the next start.
        if (std::exchange(_isDateOnDisk, false)) metadata.UpdateLastSavedDate();
        Tirvo::LogError(std::string("The save file could not be written: ") + error.what(), LogChannel);
    }
}

// An important upload needs one change of any kind, an unimportant one a change outside the
// ignored keys. Ignored items still travel along when another item causes the upload. Without
// changes the result is false.
bool StateManagement::IsWorthSending(const SsaPublicPlayerState& changes, bool isImportant) const {
    const Keys& ignored = _sync.ignoreInNotImportantPartialRequests;
    return std::any_of(changes.begin(), changes.end(),
                       [&](const auto& item) { return isImportant || !ignored.contains(item.first); });
}

Task<> StateManagement::SendPartialUntilResponseIsReceived(SetPartialStateRequest request, SsaPublicPlayerState changes,
                                                           Keys keys) {
    // The same request is repeated. The server applies it only once.
    const double start = Clock::SinceStart(), startAwake = Clock::Awake();
    // After this time the server may no longer recognise a repeat, so the request must not be sent
    // again.
    while (!_sync.disposed() && Clock::SinceStart() - start <= _sync.idempotenceTimeSeconds) {
        // C++ doesn't allow co_await in a catch block, so the error is kept and handled after it.
        std::exception_ptr failure;
        try {
            const auto answer = co_await _sync.tokenErrorsHandler.SendAndHandleTokenErrorsAsync(request, true);
            if (_sync.disposed()) co_return;
            // The device and the server have agreed on another state; what still differs is found by comparing.
            if (!answer) co_return RequireAgain(true, keys);
            // Only the sent items are merged in; the others are already equal or unknown.
            for (const auto& [key, text] : changes)
                _localState[key] = text;
            // If the copy was incomplete, the changes came from comparing the full state, so
            // together they now cover all items.
            _isLocalStateComplete = true;
            _sync.metadataStorage->ConfirmState(answer->stateId, request.state);
            // What was played meanwhile is only in the next upload.
            if (Clock::Awake() - startAwake > LongUpload) RememberUnheardProgress();
            co_return _sync.stateConfirmed();
        } catch (...) {
            failure = std::current_exception();
        }
        // SendPartialState reloads an unloaded game only after this method returns, so repeating
        // would keep the player waiting.
        if (_sync.IsOver()) co_return;
        if (const std::string code = FindStateConflict(failure); !code.empty()) {
            Tirvo::LogError("Exception during setPartial request, code: " + code +
                                ". State conflict here means that client sends a wrong state id for some reason.\n" +
                                _sync.DescribeSafely(failure),
                            LogChannel);
            RequireAgain(true, keys);
            co_return co_await SendFullStateUntilSuccess();
        }
        RememberUnheardProgress();
        // Releases callers that wait for the result, while the loop goes on trying.
        _sync.partialStateRequestsBlocker.ReportNoAnswer();
        co_await Tasks::Delay(RepeatDelay);
    }
    if (_sync.disposed()) co_return;
    Tirvo::LogError("Didn't have connection for idempotence period, switching to get state requests", LogChannel);
    co_await CheckStateAfterIdempotencePeriod(request.lastStateId, keys);
}

// Writes only when the flag changes, so that failures every 3 seconds don't each cause a save.
void StateManagement::RememberUnheardProgress() {
    if (_sync.metadataStorage->hasUnheardProgress()) return;
    _sync.metadataStorage->hasUnheardProgress(true);
    _sync.metadataStorage->Save();
}

// Finds out whether the unanswered upload has arrived. If it was based on state 7 and the server
// still reports 7, it hasn't, and the ordinary upload takes over. If the server reports 8,
// something was applied, and the full state is sent.
Task<> StateManagement::CheckStateAfterIdempotencePeriod(std::int64_t lastStateId, Keys keys) {
    while (!_sync.disposed()) {
        std::exception_ptr failure;
        try {
            GetStateRequest request;
            request.ssaToken = _sync.metadataStorage->token();
            const auto answer = co_await _sync.tokenErrorsHandler.SendAndHandleTokenErrorsAsync(request, true);
            if (_sync.disposed()) co_return;
            RequireAgain(true, keys);
            if (!answer || answer->playerState.stateId == lastStateId) co_return;
        } catch (...) {
            failure = std::current_exception();
        }
        if (_sync.IsOver()) co_return;
        // Without a failure this point is reached only when the state ids differ.
        if (!failure) co_return co_await SendFullStateUntilSuccess();
        if (!FindStateConflict(failure).empty()) {
            RequireAgain(true, keys);
            co_return co_await SendFullStateUntilSuccess();
        }
        co_await Tasks::Delay(RepeatDelay);
    }
}

// Has no time limit, unlike the partial upload: it ends with a success, a disposal or an unloaded
// game.
Task<> StateManagement::SendFullStateUntilSuccess() {
    while (!_sync.disposed()) {
        const bool isDone = co_await _sync.launchFlow.SendFullStateAsync(false, true);
        if (isDone || _sync.IsOver()) co_return;
        RememberUnheardProgress();
        _sync.partialStateRequestsBlocker.ReportNoAnswer();
        co_await Tasks::Delay(RepeatDelay);
    }
}

Task<bool> StateManagement::DeleteUserDataAsync() {
    const ISynchronizationMetadataStorage& metadata = *_sync.metadataStorage;
    // A copy, because the id in the metadata can change during the waits below.
    const std::string account = metadata.userId();
    PartialStateRequestsBlocker& blocker = _sync.partialStateRequestsBlocker;
    while (blocker.isBlocked())
        if (!co_await blocker.WaitForSyncronizationRequestsUnblock()) co_return false;
    const auto block = _sync.Block();
    // The player has confirmed the deletion of this account, or of the save on this phone.
    const auto isConfirmed = [&] { return metadata.userId() == account || !(_sync.IsOver() || _sync.IsLoggedIn()); };
    try {
        // A renewal of the token may have changed the save, which outdates other requests but not this one.
        for (int sends = 0; sends < 2 && isConfirmed(); ++sends) {
            ArchiveMeRequest request;
            request.ssaToken = metadata.token();
            // An empty answer leads to the second and last attempt, whereas an error ends the
            // deletion at once.
            if (co_await _sync.tokenErrorsHandler.SendAndHandleTokenErrorsAsync(request, true)) co_return true;
        }
    } catch (...) {
        Tirvo::LogError("Exception during data deletion:\n" + _sync.DescribeSafely(std::current_exception()),
                        LogChannel);
    }
    co_return false;
}

SsaRestLongUserState StateManagement::DescribeLocalState() const {
    const ISynchronizationMetadataStorage& metadata = *_sync.metadataStorage;
    SsaRestLongUserState state;
    state.userId = metadata.userId();
    state.playerState = metadata.GetStateCopyWithMetadata(_sync.stateStorage->GetFullState());
    // Replaces the date from the metadata, which may belong to a save that the server has never
    // confirmed.
    state.playerState[StateKeys::LastSaved] = metadata.confirmedSaveDate().ToFullText();
    state.stateId = metadata.stateId();
    return state;
}

void StateManagement::ConfirmState(const SsaPublicPlayerState& sent, std::int64_t stateId) {
    // A full state replaces the copy instead of being merged, so items that are no longer sent
    // disappear from it.
    _localState = sent;
    DropMetadata(_localState);
    _isLocalStateComplete = true;
    _sync.metadataStorage->ConfirmState(stateId, sent);
    _sync.stateConfirmed();
}

// The pointer leads into `_localState`, so it must not be kept across a wait, during which the map
// may be replaced.
const std::string* StateManagement::FindConfirmedItem(const std::string& key) const {
    const auto item = _localState.find(key);
    return item == _localState.end() ? nullptr : &item->second;
}

Task<> StateManagement::GiveUpLocalStateFor(SsaRestLongUserState state) {
    // Must come first, as ApplyState overwrites the items that are handed over here.
    _sync.conflictResolutionMethods->OnStateGivenUp(_sync.stateStorage->GetFullState());
    co_await ApplyState(state);
}

Task<> StateManagement::ApplyState(SsaRestLongUserState state) {
    DropUnreadableItems(state);
    // The game has to let go of the save before the files are replaced beneath it.
    co_await _sync.InvokeUnloadGameAsync();
    _sync.stateStorage->SaveStateToFileSystem(state);
    _sync.metadataStorage->exchange(_sync.stateStorage->Origin()->Exchange);
    _sync.metadataStorage->hasUnheardProgress(false);
    _sync.metadataStorage->ApplyMetadataFromState(state);
    // Read back from the storage, so that the next comparison starts from what the device really
    // holds.
    _localState = _sync.stateStorage->GetFullState();
    DropMetadata(_localState);
    _isLocalStateComplete = true;
}

// Only the server's copy changes here, not the device's items. If the server has A=1 and B=2 and
// the device A=1 and B=3, the next upload compares everything and sends B=3, even if B is an
// ignored key.
void StateManagement::KeepState(const SsaRestLongUserState& state) {
    _sync.metadataStorage->ApplyMetadataFromState(state);
    _localState = state.playerState;
    DropMetadata(_localState);
    _isLocalStateComplete = false;
    _synchronizationImportant = true;
}

void StateManagement::DropUnreadableItems(SsaRestLongUserState& state) {
    // True means removal. Metadata is kept without being checked as JSON.
    std::erase_if(state.playerState, [](const auto& item) {
        // In the save file the item is nested one level deeper.
        if (StateKeys::IsMetadataKey(item.first) || IsJson(item.second, DeepestJson - 1)) return false;
        Tirvo::LogError("The server's " + item.first + " can't be read and is left out", LogChannel);
        return true;
    });
}
