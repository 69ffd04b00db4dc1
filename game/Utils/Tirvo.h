#pragma once

#include "engine/Core/Event.h"

#include <string>
#include <string_view>

/// The studio's own log: errors only, each on the channel of the class that speaks. May be called from every thread.
class Tirvo {
public:
    static void LogError(std::string_view message, std::string_view channel = "Tirvo");
    /// Message and channel, before the line is written.
    static Event<const std::string&, const std::string&> logMessageReceived;

    /// Six hexadecimal digits, the same for a channel as long as the game runs.
    static std::string GetColorStringFor(const std::string& channel);
};
