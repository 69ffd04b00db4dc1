#pragma once

#include "engine/Core/Ref.h"

#include <functional>

/// Connects a listener to an action that quests and achievements count: `count` is called each time the player does it,
/// until the listener is destroyed.
using CountedAction = void (*)(const Referable& listener, std::function<void()> count);

/// Counts every raise of an event: `Each<Game::ChatsManager, &ChatsManager::OnBlowKissSent>`.
template <auto publisher, auto event>
void Each(const Referable& listener, std::function<void()> count) {
    ((*publisher()).*event).Add(&listener, [count](auto&&...) { count(); });
}

/// Counts only the raises for which `counts` returns true.
template <auto publisher, auto event, auto counts>
void EachWhere(const Referable& listener, std::function<void()> count) {
    ((*publisher()).*event).Add(&listener, [count](auto&&... told) {
        if (counts(told...)) count();
    });
}
