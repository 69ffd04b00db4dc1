/*
 * Polls the main pointer at a fixed delay and raises an event once its position has stayed the
 * same for the set period. The constructor starts the loop, and `Dispose` drops the listeners and
 * cancels the token its delay waits on.
 */
#include "game/Handlers/AFKHandler.h"

#include "engine/Core/Clock.h"
#include "engine/Ui/Pointer.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

AFKHandler::AFKHandler(float secondsToDetectUserAsAFK, int delayInSeconds)
    : _secondsToDetectUserAsAFK(secondsToDetectUserAsAFK), _delayInSeconds(delayInSeconds) {
    if (_secondsToDetectUserAsAFK <= 0) {
        Tirvo::LogError(
            fmt::format("Trying to set time to detect user as afk equal 0 or less! Set as default: {} seconds.",
                        DefaultSecondsToDetectUserAsAFK),
            LogChannel);
        _secondsToDetectUserAsAFK = DefaultSecondsToDetectUserAsAFK;
    }
    if (_delayInSeconds < 1) {
        Tirvo::LogError(
            fmt::format("Trying to set delay equal 0 or less! Set as default: {} seconds.", DefaultDelayInSeconds),
            LogChannel);
        _delayInSeconds = DefaultDelayInSeconds;
    }
    // Must follow the checks above, because the loop uses the corrected values.
    Watch().Forget();
}

void AFKHandler::Dispose() {
    OnUserBecameAfk.Clear();
    _cancellationTokenSource.Cancel();
}

Task<> AFKHandler::Watch() {
    for (;;) {
        co_await Tasks::Delay(_delayInSeconds, _cancellationTokenSource.Token());
        if (HasLeft()) co_return;
        Look();
    }
}

void AFKHandler::Look() {
    const Vec2 position = Pointers::Main().Position();
    const double now = Clock::Awake();
    // Only the position counts, so a finger held still is idle too.
    if ((position - _lastInputPosition).Length() >= 1e-5f) {
        _lastActionTime = now;
        _lastInputPosition = position;
    } else if (now - _lastActionTime >= _secondsToDetectUserAsAFK) {
        // Starts a new period. Without this the event would be raised again at each pass, by
        // default every 5 seconds instead of every 300.
        _lastActionTime = now;
        OnUserBecameAfk();
    }
}
