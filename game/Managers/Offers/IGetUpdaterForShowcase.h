#pragma once

#include "engine/Core/Event.h"

/// A feature behind one of the showcase's plates, where something may wait to be collected.
struct IGetUpdaterForShowcase {
    virtual ~IGetUpdaterForShowcase() = default;
    /// By which the plate is listed.
    virtual const char* StoreAndShowcaseItemName() const = 0;
    /// How many things wait.
    virtual int GetUpdater() const = 0;
    /// After any of these there may be another number.
    virtual std::vector<Event<>*> UpdateEvents() = 0;
};
