#pragma once

#include <functional>

/// At rest the frame loop sleeps, and this tells it when to get up. Delays, routines, timed calls, tweens, clips and
/// whatever moves in every frame see to it by themselves; it is for whoever watches the clock in an update or while
/// he draws. A wish holds for the next sleep only: it is made anew in every frame.
namespace Alarm {

/// Something is under way, so the frames go on; slowly, if nothing is seen of it.
void StayAwake();
/// A frame is needed at this time of `Clock::Awake`.
void SetAt(double time);
void SetIn(double seconds);
/// Ends the sleep now. May be called from every thread.
void Ring();

/// The frame loop's part.
void Clear();
bool StaysAwake();
/// Infinite while nobody has set it.
double SecondsLeft();
/// What `Ring` calls; empty while the loop is up anyway.
void SetBell(std::function<void()> bell);

}  // namespace Alarm
