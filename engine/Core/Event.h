#pragma once

#include "engine/Core/Ref.h"

#include <array>
#include <atomic>
#include <cstring>
#include <functional>
#include <memory>
#include <mutex>
#include <vector>

/// The list of listeners, which all events have whatever their arguments are.
class EventBase {
public:
    EventBase();
    ~EventBase();
    EventBase(const EventBase&) = delete;
    EventBase& operator=(const EventBase&) = delete;

    void Remove(int number);
    void RemoveAllOf(const Referable* owner);
    void Clear();
    bool HasListeners() const;

protected:
    using Name = std::array<unsigned char, 2 * sizeof(void*)>;
    /// A listener's call. The event packs its arguments, and the call of the same event type unpacks them.
    struct Call {
        virtual ~Call() = default;
        virtual void operator()(void* arguments) = 0;

        std::atomic<bool> IsRemoved = false;  ///< also for a call of the event that is still going on
    };

    template <class Method>
    static Name NameOf(Method method) {
        static_assert(sizeof(method) <= sizeof(Name));
        Name name{};
        std::memcpy(&name, &method, sizeof(method));
        return name;
    }

    /// Takes the call over.
    int Insert(const Referable* owner, const Name& method, Call* call);
    void RemoveMethod(const Referable* owner, const Name& method);
    void Raise(void* arguments) const;

private:
    struct Entry;
    struct Entries;

    std::shared_ptr<const Entries> Snapshot() const;
    std::shared_ptr<Entries> CopyLiving() const;
    template <class Which>
    void Erase(Which which, bool onlyOne);

    mutable std::mutex _mutex;
    std::shared_ptr<const Entries> _entries;
    int _lastNumber = 0;
};

/// Calls its listeners in the order in which they were added. A listener belongs to an owner and is removed with it. A
/// listener that is added during a call is called from the next call on; a removed one isn't called any more.
///
///     deck->OnMatch.Add(this, &MatchCounter::CountMatch);
template <class... Args>
class Event : public EventBase {
public:
    using Listener = std::function<void(Args...)>;
    using EventBase::Remove;

    template <class Owner, class Class, class Result>
        requires std::derived_from<Owner, Class>
    void Add(Owner* owner, Result (Class::*method)(Args...)) {
        Class* object = owner;
        Insert(owner, NameOf(method), NewCall([object, method](Args... args) { (object->*method)(args...); }));
    }
    template <class Owner, class Class, class Result>
        requires std::derived_from<Owner, Class>
    void Remove(Owner* owner, Result (Class::*method)(Args...)) {
        RemoveMethod(owner, NameOf(method));
    }

    /// For a listener without a name; the number takes it away again.
    template <std::invocable<Args...> Function>
    int Add(const Referable* owner, Function listener) {
        return Insert(owner, {}, NewCall(std::move(listener)));
    }

    void operator()(Args... args) const {
        void* addresses[] = {const_cast<void*>(static_cast<const void*>(std::addressof(args)))..., nullptr};
        Raise(addresses);
    }

private:
    template <class Function>
    struct CallOf final : Call {
        explicit CallOf(Function&& function) : Target(std::move(function)) {}
        void operator()(void* arguments) override {
            Unpack(static_cast<void**>(arguments), std::index_sequence_for<Args...>{});
        }
        /// Every listener gets its own copy of the arguments that are passed by value.
        template <std::size_t... Index>
        void Unpack([[maybe_unused]] void** addresses, std::index_sequence<Index...>) {
            Target(static_cast<Args>(*static_cast<std::remove_reference_t<Args>*>(addresses[Index]))...);
        }

        Function Target;
    };

    template <class Function>
    static Call* NewCall(Function function) {
        return new CallOf<Function>(std::move(function));
    }
};
