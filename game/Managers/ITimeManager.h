#pragma once

#include "engine/Core/Date.h"

/// The clock of the game's rules.
class ITimeManager {
public:
    virtual ~ITimeManager() = default;
    virtual Date UtcNow() const = 0;
    /// The same moment in the player's time zone.
    virtual Date Now() const = 0;
};
