#pragma once

#include "engine/Core/Task.h"
#include "game/Managers/ITimeManager.h"
#include "services/Services.h"

#include <algorithm>

/// Records the analytics events of the game. It never becomes ready, so a game that starts with it waits before its
/// first step, and the test builds what it needs.
class AnalyticsEar : public AnalyticsService {
public:
    std::vector<std::pair<std::string, Parameters>> Events;
    std::vector<std::string> Properties;

    Task<std::string> CheckDependencies() override {
        co_await Tasks::Delay(1e9);
        co_return "";
    }
    void LogEvent(std::string_view name, const Parameters& parameters) override {
        Events.emplace_back(name, parameters);
    }
    void SetUserProperty(std::string_view name, std::string_view) override { Properties.emplace_back(name); }

    int Count(std::string_view name) const {
        return static_cast<int>(std::ranges::count(Events, name, [](const auto& event) { return event.first; }));
    }
    /// The first keys of the last event.
    std::vector<std::string> LastKeys(std::size_t count) const {
        std::vector<std::string> keys;
        for (const auto& parameter : Events.back().second)
            if (keys.size() < count) keys.push_back(parameter.first);
        return keys;
    }
};

/// A game clock that the test sets.
struct HandClock : ITimeManager {
    Date Time = Date::Of(2026, 2, 14, 12, 0, 0, 0, DateKind::Utc);
    Date UtcNow() const override { return Time; }
    Date Now() const override { return Time.ToLocal(); }
};
