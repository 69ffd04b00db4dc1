/*
 * Keeps the synchronisation's record in memory and hands it to StorageBase as one JSON text. Three
 * dates tie the device to the server: UpdateLastSavedDate stamps a new one and remembers the
 * former, ConfirmState and ApplyMetadataFromState set the saved and the confirmed date to the same
 * value, and HasComeFrom compares a server's state with all three.
 */
#include "game/Storage/MetadataStorage.h"

#include "engine/Core/Clock.h"
#include "game/Storage/StorageMigrator.h"
#include "game/Synchronization/ISynchronizationStateStorage.h"
#include "game/Synchronization/SsaPublicPlayerStateExtensions.h"

MetadataStorage::MetadataStorage(std::filesystem::path folder, std::string newDeviceId, const ITimeManager* timeManager)
    : StorageBase(std::move(folder)), _newDeviceId(std::move(newDeviceId)), _timeManager(timeManager) {
    Load();
    // An id from the file wins. A new one is saved at once, so that the next start can find the
    // same id.
    if (!_metadata.DeviceId.empty()) return;
    _metadata.DeviceId = _newDeviceId;
    Save();
}

void MetadataStorage::CreateEmptyData() {
    _metadata = {};
}

void MetadataStorage::ApplyLoadedData(std::string_view data) {
    // Read into a local record first, so that _metadata stays untouched when the text fails
    // halfway and Load goes on to the backup.
    Metadata metadata;
    try {
        ReadJson(data, metadata);
    } catch (const Error&) {
        // The original error quotes the value, which may be the token.
        throw Error("the record doesn't have its usual form");
    }
    _metadata = std::move(metadata);
}

SsaPublicPlayerState MetadataStorage::GetStateCopyWithMetadata(const SsaPublicPlayerState& state) const {
    SsaPublicPlayerState copy = state;
    copy[StateKeys::Version] = StorageMigrator::CurrentVersion;
    copy[StateKeys::LastSaved] = _metadata.LastSaveDate.ToFullText();
    return copy;
}

void MetadataStorage::UpdateLastSavedDate() {
    // Only one former date is kept. After stamps at 10:00, 10:05 and 10:10, HasComeFrom knows
    // 10:10 and 10:05, but 10:00 only if that was the confirmed one.
    _formerSaveDate = _metadata.LastSaveDate;
    _metadata.LastSaveDate = _timeManager ? _timeManager->UtcNow() : Clock::UtcNow();
}

void MetadataStorage::ConfirmState(std::int64_t stateId, const SsaPublicPlayerState& sent) {
    _metadata.StateId = stateId;
    // The date comes from the state that was sent, because LastSaveDate may have been stamped anew
    // since then.
    _metadata.LastSaveDate = SsaPublicPlayerStateExtensions::GetLastSaveDate(sent);
    _metadata.ConfirmedSaveDate = _metadata.LastSaveDate;
    _metadata.HasUnheardProgress = false;
    // If this write is lost, the device is one state behind the server. The synchronisation resolves that.
    SaveInBackground().Forget();
}

bool MetadataStorage::HasComeFrom(const SsaRestLongUserState& state) const {
    const Date saved = SsaPublicPlayerStateExtensions::GetLastSaveDate(state.playerState);
    // The empty date is ruled out first: the dates of a new record are empty as well and would
    // match it.
    return saved != Date{} &&
           (saved == _metadata.ConfirmedSaveDate || saved == _metadata.LastSaveDate || saved == _formerSaveDate);
}

void MetadataStorage::GoBackTo(const SaveOrigin& origin) {
    if (origin.StateId == 0) _metadata.Token.clear();
    _metadata.Exchange = origin.Exchange;
    _metadata.StateId = origin.StateId;
    _metadata.LastSaveDate = origin.SaveDate;
    _metadata.ConfirmedSaveDate = origin.SaveDate;
    Save();
}

void MetadataStorage::ApplyMetadataFromState(const SsaRestLongUserState& state) {
    _metadata.StateId = state.stateId;
    _metadata.LastSaveDate = SsaPublicPlayerStateExtensions::GetLastSaveDate(state.playerState);
    _metadata.ConfirmedSaveDate = _metadata.LastSaveDate;
    // Without `sn` this stores a default SsaSnInfo, not an empty optional, so socialNetworkType
    // then returns that default's type.
    _metadata.SnInfo = state.sn.value_or(SsaSnInfo{});
    Save();
}
