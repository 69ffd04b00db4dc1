/*
 * Sends errors to listeners and then to the engine's log, and gives each channel a colour computed
 * from its name.
 */
#include "game/Utils/Tirvo.h"

#include "engine/Core/Log.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <map>
#include <mutex>

Event<const std::string&, const std::string&> Tirvo::logMessageReceived;

void Tirvo::LogError(std::string_view message, std::string_view channel) {
    logMessageReceived(std::string(message), std::string(channel));
    Log::Error(channel, "{}", message);
}

/// A colour whose largest component is 100% and whose smallest is 30%.
static std::string ColorOfHue(float hue) {
    // The offsets give red, green and blue. For hue 0 the places are 0, 4 and 2, the parts 1, 0
    // and 0, and the result FF4D4D.
    constexpr std::array turns{0.f, 2 / 3.f, 1 / 3.f};
    std::string digits;
    for (const float turn : turns) {
        const float place = std::fmod(hue + turn, 1.f) * 6;
        const float part = std::min(std::max(std::abs(place - 3) - 1, 0.f), 1.f);
        digits += fmt::format("{:02X}", static_cast<int>(std::lround((1 - 0.7f + 0.7f * part) * 255)));
    }
    return digits;
}

std::string Tirvo::GetColorStringFor(const std::string& channel) {
    static std::mutex mutex;
    static std::map<std::string, std::string> colors;
    // Guards the map, which calls from several threads may change.
    std::lock_guard lock(mutex);
    std::string& color = colors[channel];
    // An empty text marks a channel seen for the first time. The remainder divided by 65536 keeps
    // the hue below 1.
    if (color.empty()) color = ColorOfHue(static_cast<float>(std::hash<std::string>()(channel) % 65'536) / 65'536);
    return color;
}
