#pragma once

/// A screen with a wheel that can be spun by dragging it.
struct IWheelScreen {
    virtual ~IWheelScreen() = default;
    /// Does the next spin: a free one, one for a rewarded video, or one for gems. Ignored when no spin is possible.
    virtual void TrySingleSpin() = 0;
};
