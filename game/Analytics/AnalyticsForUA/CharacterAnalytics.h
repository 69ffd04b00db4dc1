#pragma once

#include "engine/Core/Ref.h"
#include "game/Analytics/AnalyticsForUA/AnalyticsForUaConfig.h"

#include <functional>
#include <map>

class AnalyticsForUaController;
class ChatsManager;
class Player;

/// Matches, chats, levels, and what was opened in them.
class CharacterAnalytics : public Referable {
public:
    static constexpr const char* LogChannel = "CharacterAnalytics";

    CharacterAnalytics(ChatsManager& chats, const Player& player, AnalyticsForUaController& controller);

private:
    void ReadConfig();
    void ResetDailyCounts(const Player& player);
    /// The count is only made where somebody wants to hear of it.
    void Report(const char* eventId, const std::function<int()>& count);
    void CountDaily(const char* eventId);

    ChatsManager& _chatsManager;
    AnalyticsForUaController& _uaController;
    std::map<std::string, AnalyticsForUaEventConfig, std::less<>> _eventConfigById;
};
