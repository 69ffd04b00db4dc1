#pragma once

#include "engine/Core/Event.h"

/// A feature with a plate in the showcase that has rewards to collect.
struct IGetUpdaterForShowcase {
    virtual ~IGetUpdaterForShowcase() = default;
    /// The plate's name in the configuration of the showcase.
    virtual const char* StoreAndShowcaseItemName() const = 0;
    /// How many rewards can be collected.
    virtual int GetUpdater() const = 0;
    /// Raised when that number may have changed.
    virtual std::vector<Event<>*> UpdateEvents() = 0;
};
