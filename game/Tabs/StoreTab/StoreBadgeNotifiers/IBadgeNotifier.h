#pragma once

#include "engine/Core/Event.h"

/// Tells whether something waits for the player behind one name of the store. It listens as long as it lives.
class IBadgeNotifier : public Referable {
public:
    virtual int Count() const = 0;

    Event<> OnChange;
};

namespace StoreBadgeNotifierFactory {

/// Empty for a name behind which nothing ever waits.
Own<IBadgeNotifier> Create(std::string_view itemName);

}  // namespace StoreBadgeNotifierFactory
