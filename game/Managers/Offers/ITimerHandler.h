#pragma once

#include "engine/Core/Date.h"

/// Something that runs for a while, and whose end the deck's icon counts down.
struct ITimerHandler {
    virtual ~ITimerHandler() = default;
    /// Zero while there is nothing to count down.
    virtual TimeSpan GetTimer() const = 0;
};
