/*
 * Gathers wishes for the next frame into a flag and one earliest time, which stay until `Clear`.
 * Only the bell has a mutex, so the flag and the time must be used from one thread.
 */
#include "engine/Core/Alarm.h"

#include "engine/Core/Clock.h"

#include <algorithm>
#include <limits>
#include <mutex>
#include <utility>

namespace {

constexpr double Never = std::numeric_limits<double>::infinity();

bool staysAwake = false;
double due = Never;

std::mutex bellMutex;
/// Never destroyed: workers end with the process, and may ring until then.
std::function<void()>& currentBell = *new std::function<void()>;

}  // namespace

void Alarm::StayAwake() {
    staysAwake = true;
}

void Alarm::SetAt(double time) {
    // The earliest wish wins: 5, then 3, then 9 leaves 3.
    due = std::min(due, time);
}

void Alarm::SetIn(double seconds) {
    SetAt(Clock::Awake() + seconds);
}

void Alarm::Ring() {
    // Held during the call, so a bell must not call `Ring` or `SetBell` itself.
    std::lock_guard lock(bellMutex);
    if (currentBell) currentBell();
}

void Alarm::Clear() {
    staysAwake = false;
    due = Never;
}

bool Alarm::StaysAwake() {
    return staysAwake;
}

// Negative once the time has passed.
double Alarm::SecondsLeft() {
    return due - Clock::Awake();
}

void Alarm::SetBell(std::function<void()> bell) {
    std::lock_guard lock(bellMutex);
    currentBell = std::move(bell);
}
