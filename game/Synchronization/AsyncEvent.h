#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"

/// An event with asynchronous listeners. They are started in order and then run at the same time.
template <class... Args>
class AsyncEvent {
public:
    template <class Owner, class Class>
    void Add(Owner* owner, Task<> (Class::*method)(Args...)) {
        _event.Add(owner, [owner, method](Tasks& tasks, Args... args) { tasks.push_back((owner->*method)(args...)); });
    }
    void RemoveAllOf(const Referable* owner) { _event.RemoveAllOf(owner); }

    /// Done when all listeners are; raises the first error.
    Task<> InvokeWhenAllAsync(Args... args) {
        Tasks tasks;
        _event(tasks, args...);
        return ::Tasks::WhenAll(std::move(tasks));
    }

private:
    using Tasks = std::vector<Task<>>;
    Event<Tasks&, Args...> _event;
};
