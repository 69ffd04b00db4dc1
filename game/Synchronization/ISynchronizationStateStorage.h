#pragma once

#include "engine/Core/Task.h"
#include "game/Protocol/PlayerState.h"

#include <optional>
#include <set>

/// Part of the save file: the server's state on which this file is based. The device's metadata may describe a later
/// file that was lost.
struct SaveOrigin {
    std::int64_t Exchange = 0;  ///< counts the uploads and downloads of the items
    std::int64_t StateId = 0;   ///< the server's state on which the items are based
    Date SaveDate;              ///< of that state
    RECORD(SaveOrigin, Exchange, StateId, SaveDate)
};

/// The synchronisation's access to the saved items.
class ISynchronizationStateStorage {
public:
    virtual ~ISynchronizationStateStorage() = default;
    virtual SsaPublicPlayerState GetFullState() = 0;
    /// Without the chat histories that aren't named in `ids`.
    virtual SsaPublicPlayerState GetPartialState(const std::set<std::string>& ids) = 0;
    /// Empty until the next exchange when no file could be loaded.
    virtual std::optional<SaveOrigin> Origin() const = 0;
    /// Writes the items as they were last returned, so that the server never has newer items than the disk. The id and
    /// the date are those of the server's state on which they are based. Counts as an exchange.
    virtual Task<> SaveComparedItems(std::int64_t stateId, Date saveDate) = 0;
    /// Replaces all items by those of the server. Raises an error when they can't be read; then nothing has changed. A
    /// file that can't be written is only logged, and the new items are used all the same.
    virtual void SaveStateToFileSystem(const SsaRestLongUserState& state) = 0;
};
