#pragma once

#include "engine/Core/Event.h"

#include <string>
#include <string_view>

/// The game's log of errors, each on the channel of the class that complains. May be called from every thread.
class Tirvo {
public:
    static void LogError(std::string_view message, std::string_view channel = "Tirvo");
    /// Tells the message and its channel, before the line is written.
    static Event<const std::string&, const std::string&> logMessageReceived;

    /// A colour for the lines of a channel: six hexadecimal digits, the same as long as the game runs.
    static std::string GetColorStringFor(const std::string& channel);
};
