#pragma once

#include <functional>

/// Tells the frame loop, which sleeps at rest, when the next frame is needed. Delays, routines, timed calls, tweens,
/// clips and components that move in every frame set it by themselves; other code that watches the clock in an update
/// or while drawing has to set it. A setting holds for the next sleep only, so it is repeated in every frame.
namespace Alarm {

/// Keeps the frames coming; at a lower rate if they all look the same.
void StayAwake();
/// A frame is needed at this time of `Clock::Awake`.
void SetAt(double time);
void SetIn(double seconds);
/// Ends the sleep now. May be called from every thread.
void Ring();

/// Called by the frame loop.
void Clear();
bool StaysAwake();
/// Infinite while no time is set.
double SecondsLeft();
/// What `Ring` calls; empty while the loop isn't asleep.
void SetBell(std::function<void()> bell);

}  // namespace Alarm
