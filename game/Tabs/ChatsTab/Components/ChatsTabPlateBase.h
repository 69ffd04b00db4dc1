#pragma once

#include "engine/Scene/Object.h"

/// A small banner of an offer above the chats.
class ChatsTabPlateBase : public Component {
    COMPONENT(ChatsTabPlateBase, Component)

public:
    /// With false it has switched itself off already.
    Event<bool> OnAvailabilityChanged;

    /// Whether one of its kind is to be shown now.
    virtual bool IsAvailable() const { return false; }
};
