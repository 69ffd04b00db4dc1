#pragma once

#include "game/Analytics/AnalyticsForUA/AnalyticsForUaConfig.h"
#include "game/Game.h"

#include <optional>

class CharacterAnalytics;
class CharacterSpendingStatistics;
class TimeAnalytics;
struct AnalyticsForUaData;

/// Reports each of the player's milestones once: minutes played, matches, chats, levels, photos, and spending on
/// characters. A milestone that the value has jumped over is reported late.
class AnalyticsForUaController : public Referable {
public:
    static constexpr std::string_view Count = "{count}";

    AnalyticsForUaController(AnalyticsController& analytics, ChatsManager& chats, Player& player);
    ~AnalyticsForUaController() override;

    const AnalyticsForUaConfig& Config() const;
    AnalyticsForUaData& Data() const { return *_data; }

    /// Sends the milestones that the value has reached since the last call.
    void SendEventIfNeed(int value, const AnalyticsForUaEventConfig& config);
    void SendAnalyticsForUaEvent(const std::string& eventId, int count);
    /// Sends the event to both services.
    void SendEvent(const std::string& eventId, int count) const;
    void SendEventWithParameter(const std::string& eventName, const std::string& parameterName, int value) const;

    void SaveSentAnalyticsData(const std::string& eventId, int value);
    std::optional<int> TryGetSavedEventValue(const std::string& eventId) const;

private:
    AnalyticsController& _analyticsController;
    std::shared_ptr<AnalyticsForUaData> _data;
    Own<TimeAnalytics> _timeAnalytics;
    Own<CharacterAnalytics> _characterAnalytics;
    Own<CharacterSpendingStatistics> _characterSpendingStatistics;
};
