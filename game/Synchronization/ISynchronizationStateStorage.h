#pragma once

#include "engine/Core/Task.h"
#include "game/Protocol/PlayerState.h"

#include <set>

/// The saved items, as the synchronisation sees them.
class ISynchronizationStateStorage {
public:
    virtual ~ISynchronizationStateStorage() = default;
    virtual SsaPublicPlayerState GetFullState() = 0;
    /// Without the chat histories that aren't named in `ids`.
    virtual SsaPublicPlayerState GetPartialState(const std::set<std::string>& ids) = 0;
    /// Writes the items as they were given out last, so that the server never holds more than would survive here.
    virtual Task<> SaveComparedItems() = 0;
    /// Replaces all items by those of the server. Raises an error when that can't be done; then nothing has changed.
    virtual void SaveStateToFileSystem(const SsaRestLongUserState& state) = 0;
};
