#pragma once

#include "engine/Core/Task.h"
#include "game/Screens/BaseScreen.h"

/// Done when the screen closes; never, when it had closed before.
inline Task<> WaitForClose(BaseScreen& screen) {
    Completion<> closed;
    screen.OnClose.Add(&screen, [closed]() mutable { closed.Complete(); });
    return closed.GetTask();
}
