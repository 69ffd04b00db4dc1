#pragma once

#include "engine/Core/Ref.h"

#include <array>
#include <cstring>
#include <functional>
#include <memory>
#include <mutex>
#include <vector>

/// Calls its listeners in the order in which they came. A listener belongs to an owner and leaves with it. Who comes or
/// goes during a call is heeded from the next call on, except that nobody who has gone is called.
///
///     deck->OnMatch.Add(this, &MatchCounter::CountMatch);
template <class... Args>
class Event {
public:
    using Listener = std::function<void(Args...)>;

    Event() = default;
    Event(const Event&) = delete;
    Event& operator=(const Event&) = delete;

    template <class Owner, class Class, class Result>
    requires std::derived_from<Owner, Class>
    void Add(Owner* owner, Result (Class::*method)(Args...)) {
        Class* object = owner;
        Insert({Ref<const Referable>(owner), NameOf(method), 0,
                [object, method](Args... args) { (object->*method)(args...); }});
    }
    template <class Owner, class Class, class Result>
    requires std::derived_from<Owner, Class>
    void Remove(Owner* owner, Result (Class::*method)(Args...)) {
        const Referable* who = owner;
        const Name name = NameOf(method);
        Erase([&](const Entry& entry) { return entry.Owner == who && entry.Method == name; }, true);
    }

    /// For a listener without a name; the number takes it away again.
    int Add(const Referable* owner, Listener listener) {
        std::lock_guard lock(_mutex);
        const int number = ++_lastNumber;
        Change([&](auto& entries) {
            entries.push_back({Ref<const Referable>(owner), {}, number, std::move(listener)});
        });
        return number;
    }
    void Remove(int number) {
        Erase([&](const Entry& entry) { return entry.Number == number && number != 0; }, true);
    }
    void RemoveAllOf(const Referable* owner) {
        Erase([&](const Entry& entry) { return entry.Owner == owner; }, false);
    }
    void Clear() {
        Erase([](const Entry&) { return true; }, false);
    }

    bool HasListeners() const {
        const auto entries = Snapshot();
        if (!entries) return false;
        for (const Entry& entry : *entries)
            if (entry.Owner) return true;
        return false;
    }

    void operator()(Args... args) const {
        const auto entries = Snapshot();
        if (!entries) return;
        for (const Entry& entry : *entries) {
            if (!entry.Owner) continue;
            try {
                entry.Call(args...);
            } catch (...) {
                ReportEscaped("a listener failed");
            }
        }
    }

private:
    using Name = std::array<unsigned char, 2 * sizeof(void*)>;
    struct Entry {
        Ref<const Referable> Owner;
        Name Method;
        int Number;
        Listener Call;
    };
    using Entries = std::vector<Entry>;

    template <class Method>
    static Name NameOf(Method method) {
        static_assert(sizeof(method) <= sizeof(Name));
        Name name{};
        std::memcpy(name.data(), &method, sizeof(method));
        return name;
    }

    std::shared_ptr<const Entries> Snapshot() const {
        std::lock_guard lock(_mutex);
        return _entries;
    }
    void Insert(Entry entry) {
        std::lock_guard lock(_mutex);
        Change([&](auto& entries) { entries.push_back(std::move(entry)); });
    }
    template <class Which>
    void Erase(Which which, bool onlyOne) {
        std::lock_guard lock(_mutex);
        if (!_entries) return;
        Change([&](auto& entries) {
            for (std::size_t i = entries.size(); i-- > 0;) {
                if (!which(entries[i])) continue;
                entries.erase(entries.begin() + static_cast<std::ptrdiff_t>(i));
                if (onlyOne) return;
            }
        });
    }
    template <class Edit>
    void Change(Edit edit) {
        auto changed = std::make_shared<Entries>();
        if (_entries) {
            changed->reserve(_entries->size() + 1);
            for (const Entry& entry : *_entries)
                if (entry.Owner) changed->push_back(entry);
        }
        edit(*changed);
        _entries = std::move(changed);
    }

    mutable std::mutex _mutex;
    std::shared_ptr<const Entries> _entries;
    int _lastNumber = 0;
};
