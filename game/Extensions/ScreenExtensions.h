#pragma once

#include "engine/Core/Task.h"
#include "game/Screens/BaseScreen.h"

/// Done when the screen closes or is destroyed; never, when it had closed before.
inline Task<> WaitForClose(BaseScreen& screen) {
    // A screen that is destroyed doesn't raise the event, but drops its listeners.
    struct End : Completion<> {
        ~End() { Complete(); }
    };
    const auto end = std::make_shared<End>();
    screen.OnClose.Add(&screen, [end] { end->Complete(); });
    return end->GetTask();
}
