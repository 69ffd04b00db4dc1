/*
 * Keeps one event per service type, created on first use, whether by a listener or by an
 * announcement.
 */
#pragma once

#include "engine/Core/Event.h"

#include <map>
#include <memory>

/// Announces that a service is ready. A listener isn't told about earlier announcements.
class ServiceInitializeAnnouncer : public Referable {
public:
    template <class Service, class Owner>
    void AddEventListener(Owner* owner, void (Owner::*listener)(Service&)) {
        Of<Service>().Add(owner, listener);
    }
    template <class Service, class Owner>
    void RemoveEventListener(Owner* owner, void (Owner::*listener)(Service&)) {
        Of<Service>().Remove(owner, listener);
    }
    template <class Service>
    void NotifyOnInitialize(Service& service) {
        Of<Service>()(service);
    }

private:
    template <class Service>
    Event<Service&>& Of() {
        // Each instantiation has its own key, whose address stands for the type; the value is
        // never read.
        static const char key = 0;
        std::shared_ptr<void>& event = _listeners[&key];
        // The void pointer still deletes the event under its real type.
        if (!event) event = std::make_shared<Event<Service&>>();
        return *static_cast<Event<Service&>*>(event.get());
    }

    std::map<const void*, std::shared_ptr<void>> _listeners;
};
