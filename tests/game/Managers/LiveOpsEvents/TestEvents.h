#pragma once

#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Storage/Storage.h"

/// Lets events run by overriding, whatever the studio has scheduled.
struct TestEvents : EventManager {
    TestEvents() : EventManager(*Game::Storage(), Nothing) {}
    static inline const EventsConfig Nothing;
};
