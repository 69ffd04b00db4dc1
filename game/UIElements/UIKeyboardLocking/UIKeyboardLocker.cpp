/*
 * Keeps a list of the current lockers, each at most once, and raises events as it changes.
 */
#include "game/UIElements/UIKeyboardLocking/UIKeyboardLocker.h"

#include "game/Extensions/CollectionExtensions.h"

IKeyboardLocker::~IKeyboardLocker() {
    // Calls the static method, because the derived class's override is already gone here.
    UIKeyboardLocker::UnlockKeyboard(*this);
}

void UIKeyboardLocker::LockKeyboard(const IKeyboardLocker& lockerObj) {
    if (AddIfNotPresent(_lockers, &lockerObj)) OnKeyboardLocked();
}

void UIKeyboardLocker::UnlockKeyboard(const IKeyboardLocker& lockerObj) {
    if (std::erase(_lockers, &lockerObj) > 0 && _lockers.empty()) OnKeyboardUnlocked();
}
