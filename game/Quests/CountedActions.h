#pragma once

#include "engine/Core/Ref.h"

#include <functional>

/// Something that the player does, as quests and achievements hear of it: from now on `count` is called each time, for
/// as long as the listener is there.
using CountedAction = void (*)(const Referable& listener, std::function<void()> count);

/// Every raise of an event, whatever it tells: `Each<Game::ChatsManager, &ChatsManager::OnBlowKissSent>`.
template <auto publisher, auto event>
void Each(const Referable& listener, std::function<void()> count) {
    ((*publisher()).*event).Add(&listener, [count](auto&&...) { count(); });
}

/// Only those of which the question is true.
template <auto publisher, auto event, auto counts>
void EachWhere(const Referable& listener, std::function<void()> count) {
    ((*publisher()).*event).Add(&listener, [count](auto&&... told) {
        if (counts(told...)) count();
    });
}
