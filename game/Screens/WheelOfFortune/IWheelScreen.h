#pragma once

/// A page with a wheel that a finger can push.
struct IWheelScreen {
    virtual ~IWheelScreen() = default;
    /// Turns it once, in whatever way the next turn is paid for; nothing while it can't be.
    virtual void TrySingleSpin() = 0;
};
