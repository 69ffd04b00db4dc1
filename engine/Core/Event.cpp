/*
 * Keeps the listeners in a list that isn't altered once it is in place: Insert and Erase change a
 * copy under the mutex and then swap it in. Raise walks a snapshot without holding the lock, so a
 * listener may add or remove listeners meanwhile. The snapshot still contains removed ones, but
 * shares their Call objects with the newer lists, so IsRemoved stops them.
 */
#include "engine/Core/Event.h"

#include <algorithm>

struct EventBase::Entry {
    Ref<const Referable> Owner;
    Name Method;
    int Number;
    std::shared_ptr<Call> Listener;
};
struct EventBase::Entries : std::vector<Entry> {};

EventBase::EventBase() = default;
EventBase::~EventBase() = default;

template <class Which>
void EventBase::Erase(Which which, bool onlyOne) {
    std::lock_guard lock(_mutex);
    if (!_entries) return;
    const auto entries = CopyLiving();
    // Backwards, so that erasing doesn't move entries that are still to be looked at. With onlyOne
    // the latest match goes: a method added twice stays once.
    for (std::size_t i = entries->size(); i-- > 0;) {
        if (!which((*entries)[i])) continue;
        (*entries)[i].Listener->IsRemoved = true;
        entries->erase(entries->begin() + static_cast<std::ptrdiff_t>(i));
        if (onlyOne) break;
    }
    _entries = entries;
}

void EventBase::Remove(int number) {
    Erase([&](const Entry& entry) { return entry.Number == number; }, true);
}

void EventBase::RemoveMethod(const Referable* owner, const Name& method) {
    Erase([&](const Entry& entry) { return entry.Owner == owner && entry.Method == method; }, true);
}

void EventBase::RemoveAllOf(const Referable* owner) {
    Erase([&](const Entry& entry) { return entry.Owner == owner; }, false);
}

void EventBase::Clear() {
    Erase([](const Entry&) { return true; }, false);
}

bool EventBase::HasListeners() const {
    const auto entries = Snapshot();
    return entries && std::ranges::any_of(*entries, [](const Entry& entry) { return bool(entry.Owner); });
}

int EventBase::Insert(const Referable* owner, const Name& method, Call* call) {
    // Owned from the first line on, so the call is freed if something below throws.
    std::shared_ptr<Call> listener(call);
    std::lock_guard lock(_mutex);
    const auto entries = CopyLiving();
    entries->push_back({owner, method, ++_lastNumber, std::move(listener)});
    _entries = entries;
    return _lastNumber;
}

void EventBase::Raise(void* arguments) const {
    const auto entries = Snapshot();
    if (!entries) return;
    for (const Entry& entry : *entries) {
        if (!entry.Owner || entry.Listener->IsRemoved) continue;
        // Caught for each listener, so that a failing one doesn't keep the others from being
        // called.
        try {
            (*entry.Listener)(arguments);
        } catch (...) {
            ReportEscaped("a listener failed");
        }
    }
}

std::shared_ptr<const EventBase::Entries> EventBase::Snapshot() const {
    std::lock_guard lock(_mutex);
    return _entries;
}

// The caller holds the mutex. Entries whose owner is gone are dropped here, at the next change of
// the list.
std::shared_ptr<EventBase::Entries> EventBase::CopyLiving() const {
    auto copy = std::make_shared<Entries>();
    if (!_entries) return copy;
    copy->reserve(_entries->size() + 1);
    for (const Entry& entry : *_entries)
        if (entry.Owner) copy->push_back(entry);
    return copy;
}
