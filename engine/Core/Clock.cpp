/*
 * Measures seconds from the first reading of CLOCK_BOOTTIME, and lets a caller freeze them and
 * move them by hand. While held, SinceStart and UtcNow answer from held values, which Step moves
 * together; after Release the seconds go on from where they were held, whereas the date is the
 * device's again.
 */
#include "engine/Core/Clock.h"

#include <atomic>
#include <chrono>
#include <ctime>

namespace {

std::atomic<bool> isHeld = false;
std::atomic<double> heldSeconds = 0;
std::atomic<std::int64_t> heldDate = 0;
std::atomic<double> sleptSeconds = 0;
double frameSeconds = 0;
double startBefore = 0;  // what had passed when the clock was released

double DeviceSeconds() {
    timespec time{};
    clock_gettime(CLOCK_BOOTTIME, &time);
    return static_cast<double>(time.tv_sec) + static_cast<double>(time.tv_nsec) * 1e-9;
}

double DeviceStart() {
    static const double start = DeviceSeconds();
    return start;
}

const double StartedEarly = DeviceStart();

}  // namespace

double Clock::SinceStart() {
    return isHeld ? heldSeconds.load() : DeviceSeconds() - DeviceStart() + startBefore;
}

double Clock::Awake() {
    return SinceStart() - sleptSeconds;
}

double Clock::FrameSeconds() {
    return frameSeconds;
}

void Clock::SetFrameSeconds(double seconds) {
    frameSeconds = seconds;
}

void Clock::CountAsSleep(double seconds) {
    sleptSeconds = sleptSeconds + seconds;
}

Date Clock::UtcNow() {
    if (isHeld) return {heldDate, DateKind::Utc};
    const auto now = std::chrono::system_clock::now().time_since_epoch();
    const auto micros = std::chrono::duration_cast<std::chrono::microseconds>(now).count();
    return Date::FromUnixMilliseconds(0) + TimeSpan{micros * 10};
}

void Clock::Hold(Date utc) {
    // Read before isHeld is set; afterwards SinceStart would give back the old held value.
    heldSeconds = SinceStart();
    heldDate = utc.ToUtc().Ticks;
    isHeld = true;
}

void Clock::Step(double seconds) {
    heldSeconds = heldSeconds + seconds;
    heldDate += TimeSpan::Seconds(seconds).Ticks;
}

void Clock::Release() {
    if (!isHeld) return;
    // Held seconds of 15 while the device counts 12 make this 3, so SinceStart goes on from 15
    // without a jump.
    startBefore = heldSeconds - (DeviceSeconds() - DeviceStart());
    isHeld = false;
}
