#pragma once

#include "engine/Core/Date.h"

/// The time by which the game plays.
class ITimeManager {
public:
    virtual ~ITimeManager() = default;
    virtual Date UtcNow() const = 0;
    /// The same moment on the player's own clock face.
    virtual Date Now() const = 0;
};
