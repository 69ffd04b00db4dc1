/*
 * Declares the store behind ISynchronizationMetadataStorage: a single record that is written as a
 * whole to the file "metadata". The plain setters change only the record in memory, so a caller
 * has to follow them with Save or SaveInBackground; a change that no save followed is lost when
 * the object ends. ConfirmState, GoBackTo and ApplyMetadataFromState change several fields that
 * belong together and start the write themselves.
 */
#pragma once

#include "game/Managers/ITimeManager.h"
#include "game/Storage/StorageBase.h"
#include "game/Synchronization/ISynchronizationMetadataStorage.h"

/// The synchronisation's data on this device. It holds the account's token, so nothing of it may be logged.
class MetadataStorage final : public StorageBase, public ISynchronizationMetadataStorage {
public:
    struct Metadata {
        std::string Token;
        std::string DeviceId;
        std::string UserId;
        // GoBackTo also clears the token when it returns to an origin whose id is 0.
        std::int64_t StateId = 0;
        std::optional<SsaSnInfo> SnInfo;
        // The newest stamp, or the date of the state that was last confirmed, applied or gone back
        // to. GetStateCopyWithMetadata puts it into the copy.
        Date LastSaveDate;
        // Equals LastSaveDate right after ConfirmState, GoBackTo and ApplyMetadataFromState, and
        // stays behind when UpdateLastSavedDate stamps a new date.
        Date ConfirmedSaveDate;
        // ConfirmState clears it; GoBackTo and ApplyMetadataFromState leave it as it is.
        bool HasUnheardProgress = false;
        std::int64_t Exchange = 0;
        RECORD(Metadata, Token, DeviceId, UserId, StateId, SnInfo, LastSaveDate, ConfirmedSaveDate, HasUnheardProgress,
               Exchange)
    };

    /// Without `timeManager` it uses the device's clock.
    MetadataStorage(std::filesystem::path folder, std::string newDeviceId, const ITimeManager* timeManager);

    std::string token() const override { return _metadata.Token; }
    void token(std::string value) override { _metadata.Token = std::move(value); }
    std::string deviceId() const override { return _metadata.DeviceId; }
    std::string userId() const override { return _metadata.UserId; }
    void userId(std::string value) override { _metadata.UserId = std::move(value); }
    std::int64_t stateId() const override { return _metadata.StateId; }
    void stateId(std::int64_t value) override { _metadata.StateId = value; }
    SsaSNType socialNetworkType() const override { return _metadata.SnInfo ? _metadata.SnInfo->type : SsaSNType::NONE; }

    void Save() override { StorageBase::Save(); }
    SsaPublicPlayerState GetStateCopyWithMetadata(const SsaPublicPlayerState& state) const override;
    void UpdateLastSavedDate() override;
    // Takes the record as it is at the call. What a setter changes afterwards needs another save.
    Task<> SaveInBackground() override { return WriteInBackground(); }
    Date lastSaveDate() const override { return _metadata.LastSaveDate; }
    Date confirmedSaveDate() const override { return _metadata.ConfirmedSaveDate; }
    void ConfirmState(std::int64_t stateId, const SsaPublicPlayerState& sent) override;
    bool HasComeFrom(const SsaRestLongUserState& state) const override;
    bool hasUnheardProgress() const override { return _metadata.HasUnheardProgress; }
    void hasUnheardProgress(bool value) override { _metadata.HasUnheardProgress = value; }
    std::int64_t exchange() const override { return _metadata.Exchange; }
    void exchange(std::int64_t value) override { _metadata.Exchange = value; }
    void GoBackTo(const SaveOrigin& origin) override;
    void ApplyMetadataFromState(const SsaRestLongUserState& state) override;

protected:
    std::string FileName() const override { return "metadata"; }
    void CreateEmptyData() override;
    void ApplyLoadedData(std::string_view data) override;
    std::string GetSaveData() override { return WriteJson(_metadata); }

private:
    Metadata _metadata;
    // Not part of the record, so it is empty again after a restart.
    Date _formerSaveDate;  ///< an unconfirmed upload with this date may have arrived, too
    std::string _newDeviceId;
    // Not owned and may be null. UpdateLastSavedDate uses it, so it must live as long as this
    // object is used.
    const ITimeManager* _timeManager;
};
