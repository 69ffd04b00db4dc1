#pragma once

#include "engine/Core/Date.h"

/// A feature with an end that the showcase's icon on the deck counts down to.
struct ITimerHandler {
    virtual ~ITimerHandler() = default;
    /// Zero while there is no end to count down to.
    virtual TimeSpan GetTimer() const = 0;
};
