#pragma once

#include "engine/Core/Event.h"

#include <string>
#include <string_view>

/// The game's log of errors, with a channel for each class. Can be called from every thread.
class Tirvo {
public:
    static void LogError(std::string_view message, std::string_view channel = "Tirvo");
    /// Raised with the message and its channel, before the line is written.
    static Event<const std::string&, const std::string&> logMessageReceived;

    /// A colour for a channel's lines as six hexadecimal digits. It stays the same while the game runs.
    static std::string GetColorStringFor(const std::string& channel);
};
