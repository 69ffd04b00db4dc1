#pragma once

#include "engine/Core/Error.h"

#include <memory>
#include <type_traits>
#include <utility>

namespace Services {

/// The service in use for an interface; null until `UseLocal` has run.
template <class Interface>
std::shared_ptr<Interface>& Slot() {
    static std::shared_ptr<Interface> service;
    return service;
}

/// Replaces the service in use, for example in a test: `Use<KVODBank>(std::make_shared<TestBank>())`.
template <class Interface>
void Use(std::type_identity_t<std::shared_ptr<Interface>> service) {
    Slot<Interface>() = std::move(service);
}

template <class Interface>
Interface& Get() {
    if (!Slot<Interface>()) throw Error("the services have not been set up");
    return *Slot<Interface>();
}

}  // namespace Services
