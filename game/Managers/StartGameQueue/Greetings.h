#pragma once

#include <span>
#include <string_view>

class BaseScreen;

/// A screen that may open at the start of a session.
struct Greeting {
    /// For the popup of an event, the event's id.
    std::string_view Name;
    /// Opens the screen, or returns null when it isn't due. Called only when its turn has come.
    BaseScreen* (*ShowIfNeed)() = nullptr;
};

/// All greetings, in their order.
std::span<const Greeting> AllGreetings();
