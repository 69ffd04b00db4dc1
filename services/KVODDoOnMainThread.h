#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"

/// Runs the phone's calls, which may come on any thread, on the main one. They run soon, and in their order.
class KVODDoOnMainThread {
public:
    static void Execute(std::function<void()> action) { Tasks::Post(std::move(action)); }

    /// Listens to a service that may raise its event on any thread. `event.RemoveAllOf(owner)` ends it.
    template <class Owner, class... Args>
    static void Listen(Event<Args...>& event, Owner* owner, void (Owner::*method)(Args...)) {
        event.Add(owner, [owner = Ref(owner), method](Args... args) {
            Execute([owner, method, args...] {
                if (owner) ((*owner).*method)(args...);
            });
        });
    }
};
