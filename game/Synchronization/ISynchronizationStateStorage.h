#pragma once

#include "engine/Core/Task.h"
#include "game/Protocol/PlayerState.h"

#include <optional>
#include <set>

/// Stands in the save file, and says how that very file relates to the server: the device's metadata may describe a
/// later one that was lost.
struct SaveOrigin {
    std::int64_t Exchange = 0;  ///< counts how often the items were offered to the server or taken from it
    std::int64_t StateId = 0;   ///< the server's state that they have grown from
    Date SaveDate;              ///< of that state
    RECORD(SaveOrigin, Exchange, StateId, SaveDate)
};

/// The saved items, as the synchronisation sees them.
class ISynchronizationStateStorage {
public:
    virtual ~ISynchronizationStateStorage() = default;
    virtual SsaPublicPlayerState GetFullState() = 0;
    /// Without the chat histories that aren't named in `ids`.
    virtual SsaPublicPlayerState GetPartialState(const std::set<std::string>& ids) = 0;
    /// Nothing when there was no file that could be loaded, until the next exchange.
    virtual std::optional<SaveOrigin> Origin() const = 0;
    /// Writes the items as they were given out last, so that the server never holds more than would survive here. They
    /// have grown from this state of the server. Counts as an exchange, and so does the next one.
    virtual Task<> SaveComparedItems(std::int64_t stateId, Date saveDate) = 0;
    /// Replaces all items by those of the server. Raises an error when that can't be done; then nothing has changed.
    virtual void SaveStateToFileSystem(const SsaRestLongUserState& state) = 0;
};
