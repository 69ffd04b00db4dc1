#pragma once

#include "engine/Core/Date.h"

/// The engine's one clock. It follows the device's, until a test or a journey holds it and steps it by hand.
namespace Clock {

/// Seconds since the program started; they go on while the phone sleeps.
double SinceStart();
/// The same without the times in which the game was put away or the phone slept. Delays, routines and timed calls go by
/// this one, so they stand still during such a time.
double Awake();
/// The length of the current frame, for what moves in its updates; 0 while the game is put away.
double FrameSeconds();
/// Called by the frame loop.
void SetFrameSeconds(double seconds);
/// Called by the frame loop: this much of the time that has just passed was sleep.
void CountAsSleep(double seconds);
/// The device's own date.
Date UtcNow();

/// From now on time stands still, at this date.
void Hold(Date utc);
void Step(double seconds);
void Release();

}  // namespace Clock
