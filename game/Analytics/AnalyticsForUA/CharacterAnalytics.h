#pragma once

#include "engine/Core/Ref.h"
#include "game/Analytics/AnalyticsForUA/AnalyticsForUaConfig.h"

#include <functional>
#include <map>

class AnalyticsForUaController;
class ChatsManager;
class Player;

/// Reports matches, chats, levels, and the media that were opened in them.
class CharacterAnalytics : public Referable {
public:
    static constexpr const char* LogChannel = "CharacterAnalytics";

    CharacterAnalytics(ChatsManager& chats, const Player& player, AnalyticsForUaController& controller);

private:
    void ReadConfig();
    void ResetDailyCounts(const Player& player);
    /// Calls `count` only when the event is configured.
    void Report(const char* eventId, const std::function<int()>& count);
    void CountDaily(const char* eventId);

    ChatsManager& _chatsManager;
    AnalyticsForUaController& _uaController;
    std::map<std::string, AnalyticsForUaEventConfig, std::less<>> _eventConfigById;
};
