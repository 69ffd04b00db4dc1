#pragma once

#include <span>
#include <string_view>

class BaseScreen;

/// One place in the row of screens with which a session may begin.
struct Greeting {
    /// That of an event's popup is the event's id.
    std::string_view Name;
    /// Gives the screen that it has opened, or null when nothing is due. It is asked only when its turn has come.
    BaseScreen* (*ShowIfNeed)() = nullptr;
};

/// Every place, in its order.
std::span<const Greeting> AllGreetings();
