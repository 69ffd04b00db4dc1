#pragma once

#include "engine/Core/Task.h"

/// Asks the player to agree to the studio's terms. The start waits for that.
class GdprController : public Referable {
public:
    /// True when the player was asked and agreed, false when there was nothing to ask.
    Task<bool> ShowGdprIfNeed();

private:
    static Task<bool> Ask();
};
