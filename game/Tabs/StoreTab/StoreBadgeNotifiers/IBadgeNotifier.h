#pragma once

#include "engine/Core/Event.h"

/// Counts what the player can collect at one item of the store, for the badge of its page.
class IBadgeNotifier : public Referable {
public:
    virtual int Count() const = 0;

    Event<> OnChange;
};

namespace StoreBadgeNotifierFactory {

/// Null for an item that never has anything to collect.
Own<IBadgeNotifier> Create(std::string_view itemName);

}  // namespace StoreBadgeNotifierFactory
