/*
 * Offers the total of played minutes to the controller on every slow update, once for each time
 * event that was selected at construction.
 */
#include "game/Analytics/AnalyticsForUA/TimeAnalytics.h"

#include "game/Analytics/AnalyticsForUA/AnalyticsForUaController.h"
#include "game/Analytics/SessionTimeHandler.h"
#include "game/Player/Player.h"

TimeAnalytics::TimeAnalytics(const Player& player, AnalyticsForUaController& controller) : _uaController(controller) {
    // Whether this is the first session is checked only here; the list isn't filtered again later.
    for (const AnalyticsForUaEventConfig& config : controller.Config().sessionTimeEventDataList)
        if (config.eventId != AnalyticsForUaEvents::FirstSessionTime || player.IsFirstSession())
            _timeEventConfigs.push_back(config);
    Game::Instance()->OnSlowUpdate.Add(this, &TimeAnalytics::OnSlowUpdate);
}

void TimeAnalytics::OnSlowUpdate() {
    // Rounds down: 119 seconds count as 1 minute.
    const int minutes = static_cast<int>(Game::SessionTimeHandler()->TotalPlayedSeconds()) / 60;
    for (const AnalyticsForUaEventConfig& config : _timeEventConfigs)
        _uaController.SendEventIfNeed(minutes, config);
}
