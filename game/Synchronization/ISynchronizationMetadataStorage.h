#pragma once

#include "game/Protocol/PlayerState.h"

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
    /// Takes over what a state of the server says about the account, and saves.
    virtual void ApplyMetadataFromState(const SsaRestLongUserState& state) = 0;
};
