/*
 * Listens to chats and swipes and passes the new totals to the controller as milestones. Events
 * without a configuration are ignored, except for "level_up_rep", which needs none. Daily counts
 * live in the same saved map as the sent milestones, so they are reset at construction and updated
 * with care for the order.
 */
#include "game/Analytics/AnalyticsForUA/CharacterAnalytics.h"

#include "game/Analytics/AnalyticsForUA/AnalyticsForUaController.h"
#include "game/Analytics/AnalyticsForUA/AnalyticsForUaData.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Utils/Tirvo.h"

using namespace AnalyticsForUaEvents;

CharacterAnalytics::CharacterAnalytics(ChatsManager& chats, const Player& player, AnalyticsForUaController& controller)
    : _chatsManager(chats), _uaController(controller) {
    // Comes first so that old entries are joined before any saved count is read.
    controller.Data().JoinConcreteNames();
    ReadConfig();
    ResetDailyCounts(player);

    chats.OnUniqueRelationsLevelUp.Add(this, [this](int people) { Report(LevelUp, [=] { return people; }); });
    chats.OnRelationsLevelUp.Add(this, [this](int levels) {
        Report(LevelUpCumulative, [=] { return levels; });
        // Sent on every call, with no threshold. The saved value is only a record here.
        _uaController.SendEventWithParameter("level_up_rep", "value", levels);
        _uaController.SaveSentAnalyticsData("level_up_rep", levels);
    });
    chats.OnChatStarted.Add(this, [this] {
        Report(ChatStarted, [this] { return _chatsManager.ChatsCount(); });
        CountDaily(ChatStartedDaily);
    });
    chats.OnDataStateUpdated.Add(this, [this](ChatDataType type) {
        if (type == ChatDataType::Photo)
            Report(PhotoOpened, [this] { return _chatsManager.GetAllOpenedPhotosCount(); });
        if (type == ChatDataType::AudioMessages)
            Report(AudioOpened, [this] { return _chatsManager.GetAllOpenedAudiosCount(); });
    });
    Game::SwipesManager()->OnSendMatchCharacterEvent.Add(this, [this] {
        Report(Matched, [] { return Game::SwipesManager()->MatchedCharactersCount(); });
        CountDaily(MatchedDaily);
    });
}

void CharacterAnalytics::ReadConfig() {
    // For a repeated id, emplace keeps the first entry and the later one is just logged.
    for (const AnalyticsForUaEventConfig& config : _uaController.Config().playerEventDataList)
        if (!_eventConfigById.emplace(config.eventId, config).second)
            Tirvo::LogError("Duplicate configuration for event " + config.eventId, LogChannel);
}

void CharacterAnalytics::ResetDailyCounts(const Player& player) {
    const Date last = player.LastEntryToGameDate();
    // Compares calendar days, not hours: 23:50 to 00:10 is a new day. An empty date means there
    // was no earlier entry. The player's date must still be that of the previous visit when this
    // runs.
    const bool isNewDay = last != Date() && Game::TimeManager()->UtcNow().Midnight() > last.Midnight();
    for (const char* eventId : {MatchedDaily, ChatStartedDaily})
        _uaController.SaveSentAnalyticsData(eventId,
                                            isNewDay ? 0 : _uaController.TryGetSavedEventValue(eventId).value_or(0));
}

// The count is a function so that it is computed only for configured events.
void CharacterAnalytics::Report(const char* eventId, const std::function<int()>& count) {
    const auto config = _eventConfigById.find(eventId);
    if (config != _eventConfigById.end()) _uaController.SendEventIfNeed(count(), config->second);
}

// The milestone is reported before the new count is saved, since SendEventIfNeed compares against
// the saved one. With 2 saved and a quantity of 3, today's 3 is sent because 2 < 3; saving first
// would suppress it. The final save covers counts that reach no milestone.
void CharacterAnalytics::CountDaily(const char* eventId) {
    const int today = _uaController.TryGetSavedEventValue(eventId).value_or(0) + 1;
    Report(eventId, [=] { return today; });
    _uaController.SaveSentAnalyticsData(eventId, today);
}
