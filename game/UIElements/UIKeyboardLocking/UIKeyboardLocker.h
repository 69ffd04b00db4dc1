#pragma once

#include "engine/Core/Event.h"

#include <string>
#include <vector>

/// A full-screen element over which the phone's keyboard must not open.
class IKeyboardLocker {
public:
    IKeyboardLocker() = default;
    IKeyboardLocker(const IKeyboardLocker&) = delete;
    /// A destroyed locker no longer locks the keyboard.
    virtual ~IKeyboardLocker();

    virtual std::string Id() const = 0;
    virtual void LockKeyboard() = 0;
    virtual void UnlockKeyboard() = 0;
};

/// Tracks whether the phone's keyboard is locked. Code that wants to open it waits until it isn't.
class UIKeyboardLocker {
public:
    static void LockKeyboard(const IKeyboardLocker& lockerObj);
    static void UnlockKeyboard(const IKeyboardLocker& lockerObj);
    static bool IsKeyboardLocked() { return !_lockers.empty(); }

    /// Raised for each new locker.
    static inline Event<> OnKeyboardLocked;
    /// Raised when the last locker has unlocked the keyboard.
    static inline Event<> OnKeyboardUnlocked;

private:
    static inline std::vector<const IKeyboardLocker*> _lockers;
};
