#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"

/// Listens to a service that may speak on any thread: the method runs on the main one, soon, and in the order of the
/// events. `event.RemoveAllOf(owner)` ends it.
template <class Owner, class... Args>
void KVODDoOnMainThread(Event<Args...>& event, Owner* owner, void (Owner::*method)(Args...)) {
    event.Add(owner, [owner = Ref(owner), method](Args... args) {
        Tasks::Post([owner, method, args...] {
            if (owner) ((*owner).*method)(args...);
        });
    });
}
