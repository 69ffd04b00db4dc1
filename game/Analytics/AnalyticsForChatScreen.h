#pragma once

#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/CurrencyType.h"

class CharacterInfo;
enum class BlowKissPurchaseType;

/// The analytics events about the progress of a story.
struct AnalyticsForChatScreen {
    using Parameters = AnalyticsController::Parameters;
    static constexpr const char* LogChannel = "AnalyticsForChatScreen";

    static void SendAnalyticsChatStart(const std::string& characterId, int chapterNumber, int sessionNumber);
    static void SendAnalyticsCharacterStart(const CharacterInfo& character, int chapterNumber);
    static void SendAnalyticsSessionStart(const std::string& characterId, int chapterNumber, int sessionNumber);
    static void SendAnalyticsSessionEnd(const std::string& characterId, int chapterNumber, int sessionNumber);
    /// Also tells the chats manager.
    static void SendAnalyticsCharacterCompleted(const CharacterInfo& character, int chapterNumber);
    /// With the price of the kiss, or the reason why it was free.
    static void SendAnalyticsBlowKissUsed(const CharacterInfo& character, int chapterNumber, int sessionNumber,
                                          BlowKissPurchaseType type, bool isFreeByRewardedVideo);
    /// A missing type is sent as "undefined", and logged.
    static void SendAnalyticsBlowKissUsed(const CharacterInfo& character, int chapterNumber, int sessionNumber,
                                          std::string type);
    static void SendAnalyticsBlowKissUsed(const CharacterInfo& character, int chapterNumber, int sessionNumber,
                                          CurrencyType spent);

    static Parameters GetChatScreenParameters(int chapterNumber);
    static Parameters GetChatScreenParametersForOptionEvent(int chapterNumber, float charLevel, int selectNumber);
};
