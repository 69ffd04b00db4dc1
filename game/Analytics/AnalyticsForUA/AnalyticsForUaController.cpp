/*
 * Decides which milestones are due and sends them, remembering the last count sent for each event
 * id in the stored data. The trackers it owns bring the values, and SendEventIfNeed compares them
 * with the configured quantities.
 */
#include "game/Analytics/AnalyticsForUA/AnalyticsForUaController.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Analytics/AnalyticsForUA/AnalyticsForUaData.h"
#include "game/Analytics/AnalyticsForUA/CharacterAnalytics.h"
#include "game/Analytics/AnalyticsForUA/CharacterSpendingStatistics.h"
#include "game/Analytics/AnalyticsForUA/TimeAnalytics.h"
#include "game/Managers/GameBalance.h"
#include "game/Storage/Storage.h"

// Members are initialized in the order of their declaration. The data must precede the trackers,
// as they get this controller while it is still being built and CharacterAnalytics uses the data
// at once.
AnalyticsForUaController::AnalyticsForUaController(AnalyticsController& analytics, ChatsManager& chats, Player& player)
    : _analyticsController(analytics),
      _data(Game::Storage()->GetOrNew<AnalyticsForUaData>()),
      _timeAnalytics(MakeOwn<TimeAnalytics>(player, *this)),
      _characterAnalytics(MakeOwn<CharacterAnalytics>(chats, player, *this)),
      _characterSpendingStatistics(MakeOwn<CharacterSpendingStatistics>(player, *this)) {}

AnalyticsForUaController::~AnalyticsForUaController() = default;

const AnalyticsForUaConfig& AnalyticsForUaController::Config() const {
    // The result is a reference, so the fallback has to outlive the call. Its lists are empty, so
    // without a config no milestone is due.
    static const AnalyticsForUaConfig none;
    const auto* config = Game::GameBalance()->GetConfig<AnalyticsForUaConfig>(AnalyticsForUaConfig::Key);
    return config ? *config : none;
}

// With quantity 5, needRepeat and nothing sent, a value of 12 sends 5. The next call with 12 sends
// 10, and 14 then sends nothing. Quantities should ascend, since a larger one sent first
// suppresses the smaller.
void AnalyticsForUaController::SendEventIfNeed(int value, const AnalyticsForUaEventConfig& config) {
    for (const auto& [quantity, needRepeat] : config.eventConfiguration) {
        // This also keeps zero away from the modulo below.
        if (quantity < 1 || quantity > value) continue;
        // Read anew for each entry, because the one before may have just saved a count.
        const std::optional<int> sent = TryGetSavedEventValue(config.eventId);
        // The first one sent is the threshold itself, and the multiples follow.
        const bool isMultiple = needRepeat && (sent || value % quantity == 0);
        const int reached = isMultiple ? value - value % quantity : quantity;
        if (!sent || *sent < reached) SendAnalyticsForUaEvent(config.eventId, reached);
    }
}

void AnalyticsForUaController::SendAnalyticsForUaEvent(const std::string& eventId, int count) {
    if (count <= 0) return;
    SaveSentAnalyticsData(eventId, count);
    SendEvent(eventId, count);
}

void AnalyticsForUaController::SendEvent(const std::string& eventId, int count) const {
    std::string name = eventId;
    // Only the first placeholder is replaced, and an id without one is sent unchanged.
    if (const std::size_t place = name.find(Count); place != std::string::npos)
        name.replace(place, Count.size(), std::to_string(count));
    _analyticsController.SendEvent(name, AnalyticsOptions::All, {});
}

void AnalyticsForUaController::SendEventWithParameter(const std::string& eventName, const std::string& parameterName,
                                                      int value) const {
    _analyticsController.SendEvent(eventName, AnalyticsOptions::All, {{parameterName, value}});
}

// Overwrites even with a smaller value, which the daily reset needs.
void AnalyticsForUaController::SaveSentAnalyticsData(const std::string& eventId, int value) {
    _data->sentEventData[eventId] = value;
}

std::optional<int> AnalyticsForUaController::TryGetSavedEventValue(const std::string& eventId) const {
    const auto found = _data->sentEventData.find(eventId);
    return found == _data->sentEventData.end() ? std::nullopt : std::optional(found->second);
}
