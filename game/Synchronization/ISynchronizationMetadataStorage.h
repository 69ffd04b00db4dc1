#pragma once

#include "engine/Core/Task.h"
#include "game/Protocol/PlayerState.h"

struct SaveOrigin;

/// What this device knows about its account. What is set here is written by `Save`.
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
    /// The same as `Save` without holding up the game.
    virtual Task<> SaveInBackground() = 0;
    /// The server holds what was sent, under this id.
    virtual void ConfirmState(std::int64_t stateId, const SsaPublicPlayerState& sent) = 0;
    virtual Date lastSaveDate() const = 0;
    /// The last saved date of the state that the server confirmed last, or gave to this device.
    virtual Date confirmedSaveDate() const = 0;
    /// Whether a state of the server is the one that this device sent or took over last. Then the device has come at
    /// least as far.
    virtual bool HasComeFrom(const SsaRestLongUserState& state) const = 0;
    /// Whether the player went on without being heard by the server.
    virtual bool hasUnheardProgress() const = 0;
    virtual void hasUnheardProgress(bool value) = 0;
    /// The last exchange of the save file that the server may know of.
    virtual std::int64_t exchange() const = 0;
    virtual void exchange(std::int64_t value) = 0;
    /// The save file is an older one than was described here: id and dates become its own. Where it has none, the
    /// device has to meet the server anew. Saves.
    virtual void GoBackTo(const SaveOrigin& origin) = 0;
    /// Takes over what a state of the server says about the account, and saves.
    virtual void ApplyMetadataFromState(const SsaRestLongUserState& state) = 0;
};
