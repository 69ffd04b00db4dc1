#pragma once

#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/CurrencyType.h"

class CharacterInfo;
enum class BlowKissPurchaseType;

/// What analytics hears of a story's progress.
struct AnalyticsForChatScreen {
    using Parameters = AnalyticsController::Parameters;
    static constexpr const char* LogChannel = "AnalyticsForChatScreen";

    static void SendAnalyticsChatStart(const std::string& characterId, int chapterNumber, int sessionNumber);
    static void SendAnalyticsCharacterStart(const CharacterInfo& character, int chapterNumber);
    static void SendAnalyticsSessionStart(const std::string& characterId, int chapterNumber, int sessionNumber);
    static void SendAnalyticsSessionEnd(const std::string& characterId, int chapterNumber, int sessionNumber);
    /// The chats manager hears of it, too.
    static void SendAnalyticsCharacterCompleted(const CharacterInfo& character, int chapterNumber);
    /// How the kiss was had: by what it cost, or else by why it was free.
    static void SendAnalyticsBlowKissUsed(const CharacterInfo& character, int chapterNumber, int sessionNumber,
                                          BlowKissPurchaseType type, bool isFreeByRewardedVideo);
    /// Without a type it is "undefined", and logged.
    static void SendAnalyticsBlowKissUsed(const CharacterInfo& character, int chapterNumber, int sessionNumber,
                                          std::string type);
    static void SendAnalyticsBlowKissUsed(const CharacterInfo& character, int chapterNumber, int sessionNumber,
                                          CurrencyType spent);

    static Parameters GetChatScreenParameters(int chapterNumber);
    static Parameters GetChatScreenParametersForOptionEvent(int chapterNumber, float charLevel, int selectNumber);
};
