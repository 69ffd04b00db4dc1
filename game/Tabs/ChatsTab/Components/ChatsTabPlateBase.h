#pragma once

#include "engine/Scene/Object.h"

/// A small banner above the chats that leads to an offer.
class ChatsTabPlateBase : public Component {
    COMPONENT(ChatsTabPlateBase, Component)

public:
    /// False when the plate has hidden itself.
    Event<bool> OnAvailabilityChanged;

    /// Whether this kind of plate should be shown now.
    virtual bool IsAvailable() const { return false; }
};
