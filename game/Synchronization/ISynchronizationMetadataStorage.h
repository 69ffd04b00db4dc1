#pragma once

#include "engine/Core/Task.h"
#include "game/Protocol/PlayerState.h"

struct SaveOrigin;

/// This device's data about its account. `Save` writes the changes.
class ISynchronizationMetadataStorage {
public:
    virtual ~ISynchronizationMetadataStorage() = default;
    virtual std::string token() const = 0;
    virtual void token(std::string value) = 0;
    virtual std::string deviceId() const = 0;
    virtual std::string userId() const = 0;
    virtual void userId(std::string value) = 0;
    virtual std::int64_t stateId() const = 0;
    virtual void stateId(std::int64_t value) = 0;
    virtual SsaSNType socialNetworkType() const = 0;
    virtual void Save() = 0;
    /// The state with its version and the date of the last save, ready to be sent.
    virtual SsaPublicPlayerState GetStateCopyWithMetadata(const SsaPublicPlayerState& state) const = 0;
    virtual void UpdateLastSavedDate() = 0;
    /// The same as `Save`, but in the background.
    virtual Task<> SaveInBackground() = 0;
    /// Called when the server has accepted an upload, with the id of the new state.
    virtual void ConfirmState(std::int64_t stateId, const SsaPublicPlayerState& sent) = 0;
    virtual Date lastSaveDate() const = 0;
    /// The save date of the state that the server last confirmed, or sent to this device.
    virtual Date confirmedSaveDate() const = 0;
    /// Whether a state of the server is the one that this device sent or took over last. Then the device's save is at
    /// least as new.
    virtual bool HasComeFrom(const SsaRestLongUserState& state) const = 0;
    /// Whether the save has progress that the server hasn't confirmed.
    virtual bool hasUnheardProgress() const = 0;
    virtual void hasUnheardProgress(bool value) = 0;
    /// The number of the last exchange of the save file that may have reached the server.
    virtual std::int64_t exchange() const = 0;
    virtual void exchange(std::int64_t value) = 0;
    /// For a save file that is older than this record: takes over its state id and dates. Without them the device has
    /// to register at the server again. Saves.
    virtual void GoBackTo(const SaveOrigin& origin) = 0;
    /// Takes over the account data of a server's state, and saves.
    virtual void ApplyMetadataFromState(const SsaRestLongUserState& state) = 0;
};
