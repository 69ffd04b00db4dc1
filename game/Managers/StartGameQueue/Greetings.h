#pragma once

#include <span>
#include <string_view>

class BaseScreen;

/// Gifts and what the game must know come whenever they are due. Of everything else a start tells one thing, and none
/// in the player's first hour.
enum class GreetingKind {
    Due,
    News,
    Offer,  ///< news that ask for money; a day brings one, and the others wait for the next
};

/// One place in the row of screens with which a session may begin.
struct Greeting {
    /// That of an event's popup is the event's id.
    std::string_view Name;
    /// Gives the screen that it has opened, or null when nothing is due. It is asked only when its turn has come.
    BaseScreen* (*ShowIfNeed)() = nullptr;
    GreetingKind Kind = GreetingKind::Due;
    /// Whether these news can't wait for another start: they bring a gift, or begin a count of days.
    bool (*CantWait)() = nullptr;
};

/// Every place, in its order.
std::span<const Greeting> AllGreetings();
