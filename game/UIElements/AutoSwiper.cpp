/*
 * Runs a routine that waits, shows the next item and repeats while there are several. Subclasses
 * supply the items and the drag events; the end of a drag begins a new full wait.
 */
#include "game/UIElements/AutoSwiper.h"

REGISTER_COMPONENT(AutoSwiper)

void AutoSwiper::StartAutoSwipe() {
    if (Count() <= 1) return;
    _initialized = true;
    if (!IsWorking()) return;  // `OnEnable` starts it
    if (!_routine || !_routine->IsRunning()) _routine = Run(Swipe());
    // The subscription outlasts `StopAutoSwipe`, or the end of a drag would go unheard.
    if (!std::exchange(_subscribed, true)) ListenToDrags(true);
}

void AutoSwiper::StopAutoSwipe() {
    StopRoutine(std::exchange(_routine, {}));
}

void AutoSwiper::StopAutoSwipeOnRemove() {
    if (Count() <= 1) StopAutoSwipe();
}

void AutoSwiper::EndDrag() {
    if (_initialized) StartAutoSwipe();
}

void AutoSwiper::OnEnable() {
    if (_initialized) StartAutoSwipe();
}

void AutoSwiper::OnDisable() {
    if (std::exchange(_subscribed, false)) ListenToDrags(false);
    StopAutoSwipe();
}

Routine AutoSwiper::Swipe() {
    for (;;) {
        co_await Wait::Seconds(_autoSwipeTimeoutSeconds);
        // Items may have been removed during the wait.
        if (Count() <= 1) co_return;
        ShowNext();
    }
}
