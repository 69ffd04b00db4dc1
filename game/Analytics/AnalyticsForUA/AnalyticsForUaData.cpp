/*
 * Converts saved entries with a number in their names into one entry for each event.
 */
#include "game/Analytics/AnalyticsForUA/AnalyticsForUaData.h"

#include "game/Analytics/AnalyticsForUA/AnalyticsForUaController.h"

#include <charconv>

static bool IsNumber(std::string_view text) {
    int number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    return error == std::errc() && end == text.data() + text.size();
}

void AnalyticsForUaData::JoinConcreteNames() {
    // Loops over a copy, as the map changes meanwhile. "level_up_5" and "level_up_10" become
    // "level_up_{count}" with the larger of their counts.
    for (const auto& [name, count] : std::map(sentEventData)) {
        const std::size_t number = name.rfind('_') + 1;
        if (!IsNumber(std::string_view(name).substr(number))) continue;
        int& sent = sentEventData[name.substr(0, number) + std::string(AnalyticsForUaController::Count)];
        sent = std::max(sent, count);
        sentEventData.erase(name);
    }
}
