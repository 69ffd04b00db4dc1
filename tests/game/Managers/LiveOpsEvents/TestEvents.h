#pragma once

#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Storage/Storage.h"

/// An event manager whose subclasses decide which events run.
struct TestEvents : EventManager {
    TestEvents() : EventManager(*Game::Storage(), Nothing) {}
    static inline const EventsConfig Nothing;
};
