#pragma once

#include "engine/Core/Event.h"

#include <string>
#include <vector>

/// Something that fills the screen, over which the phone's keyboard must not come.
class IKeyboardLocker {
public:
    IKeyboardLocker() = default;
    IKeyboardLocker(const IKeyboardLocker&) = delete;
    /// Who goes holds nothing back any more.
    virtual ~IKeyboardLocker();

    virtual std::string Id() const = 0;
    virtual void LockKeyboard() = 0;
    virtual void UnlockKeyboard() = 0;
};

/// Knows whether anybody holds the keyboard back. Who wants to ask the player for a text waits for `OnKeyboardUnlocked`
/// then.
class UIKeyboardLocker {
public:
    static void LockKeyboard(const IKeyboardLocker& lockerObj);
    static void UnlockKeyboard(const IKeyboardLocker& lockerObj);
    static bool IsKeyboardLocked() { return !_lockers.empty(); }

    /// For each new locker.
    static inline Event<> OnKeyboardLocked;
    /// Once the last one has let go.
    static inline Event<> OnKeyboardUnlocked;

private:
    static inline std::vector<const IKeyboardLocker*> _lockers;
};
