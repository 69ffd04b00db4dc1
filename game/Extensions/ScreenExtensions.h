#pragma once

#include "engine/Core/Task.h"
#include "game/Screens/BaseScreen.h"

/// Ends when the screen closes or is destroyed. It never ends if the screen had closed before.
inline Task<> WaitForClose(BaseScreen& screen) {
    // A destroyed screen doesn't raise the event, but it drops its listeners.
    struct End : Completion<> {
        ~End() { Complete(); }
    };
    const auto end = std::make_shared<End>();
    screen.OnClose.Add(&screen, [end] { end->Complete(); });
    return end->GetTask();
}
