/*
 * Turns the progress of a chat into analytics events and hands them to the controller that Game
 * provides. Two static helpers build the common payloads: one needs just a character id, the other
 * a whole CharacterInfo. The blow kiss overloads for a currency or a purchase type only choose a
 * type name, then call the overload that takes a string, which does the sending. Completing a
 * character is more than a report, as it also changes the state of the chats manager.
 */
#include "game/Analytics/AnalyticsForChatScreen.h"

#include "game/Chat/ChatSessionTransition/BlowKissConfig.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Utils/Tirvo.h"

// The chapter comes before the session. Both are plain ints, so swapped arguments would compile
// and end up under each other's keys.
static void SendPlace(const char* name, const std::string& characterId, int chapterNumber, int sessionNumber) {
    Game::AnalyticsController()->SendEvent(
        name, {{"character_id", characterId}, {"chapter_number", chapterNumber}, {"session_number", sessionNumber}});
}

// The chapter is passed as extra parameters for the character's own. It comes from
// GetChatScreenParameters, so its key is spelled in one place for these events.
static void SendCharacter(const char* name, const CharacterInfo& character, int chapterNumber) {
    Game::AnalyticsController()->SendEvent(
        name, AnalyticsController::CreateCharacterEventParameters(
                  character, AnalyticsForChatScreen::GetChatScreenParameters(chapterNumber)));
}

void AnalyticsForChatScreen::SendAnalyticsChatStart(const std::string& characterId, int chapterNumber,
                                                    int sessionNumber) {
    SendPlace("start_chatting", characterId, chapterNumber, sessionNumber);
}

void AnalyticsForChatScreen::SendAnalyticsCharacterStart(const CharacterInfo& character, int chapterNumber) {
    SendCharacter("character_start", character, chapterNumber);
}

void AnalyticsForChatScreen::SendAnalyticsSessionStart(const std::string& characterId, int chapterNumber,
                                                       int sessionNumber) {
    SendPlace("quest_session_start", characterId, chapterNumber, sessionNumber);
}

void AnalyticsForChatScreen::SendAnalyticsSessionEnd(const std::string& characterId, int chapterNumber,
                                                     int sessionNumber) {
    SendPlace("quest_session_end", characterId, chapterNumber, sessionNumber);
}

void AnalyticsForChatScreen::SendAnalyticsCharacterCompleted(const CharacterInfo& character, int chapterNumber) {
    SendCharacter("character_completed", character, chapterNumber);
    // Callers rely on this call for more than analytics: dropping the event must not drop this
    // line, and a second call of the method reaches the manager again.
    Game::ChatsManager()->AddCharacterCompleted(character);
}

// The type is taken by value so that a missing one can be replaced here without touching the
// caller's string.
void AnalyticsForChatScreen::SendAnalyticsBlowKissUsed(const CharacterInfo& character, int chapterNumber,
                                                       int sessionNumber, std::string type) {
    if (type.empty()) {
        Tirvo::LogError("Undefined blow kiss used type! Check parameters.", LogChannel);
        type = "undefined";
    }
    Parameters parameters{{"chapter_number", chapterNumber}, {"session_number", sessionNumber}, {"type", type}};
    // The character's parameters are appended after the three above. They come from a temporary,
    // so they can be moved instead of copied.
    std::ranges::move(AnalyticsController::CreateCharacterEventParameters(character), std::back_inserter(parameters));
    Game::AnalyticsController()->SendEvent("Blow_kiss_used", parameters);
}

void AnalyticsForChatScreen::SendAnalyticsBlowKissUsed(const CharacterInfo& character, int chapterNumber,
                                                       int sessionNumber, CurrencyType spent) {
    // Every currency other than Gems is reported as tickets, so a new way to pay needs its own
    // case here.
    SendAnalyticsBlowKissUsed(character, chapterNumber, sessionNumber,
                              spent == CurrencyType::Gems ? "crystals" : "blow_kiss_tickets");
}

// The flag matters for Free alone: Free with true gives "free_blow_kiss_ads_rewarded_video", while
// LiveOps gives the same name with either value. Purchased leaves the switch for the final return.
static const char* NameOfKiss(BlowKissPurchaseType type, bool isFreeByRewardedVideo) {
    switch (type) {
        case BlowKissPurchaseType::Free:
            return isFreeByRewardedVideo ? "free_blow_kiss_ads_rewarded_video" : "free";
        case BlowKissPurchaseType::LiveOps:
            return "free_blow_kiss_live_ops";
        case BlowKissPurchaseType::GoldenTicket:
            return "blow_kiss_golden_ticket";
        case BlowKissPurchaseType::Purchased:
            break;
    }
    return "";
}

void AnalyticsForChatScreen::SendAnalyticsBlowKissUsed(const CharacterInfo& character, int chapterNumber,
                                                       int sessionNumber, BlowKissPurchaseType type,
                                                       bool isFreeByRewardedVideo) {
    // The name is a const char*, which converts to std::string but to neither enum, so this picks
    // the string overload and doesn't call itself.
    SendAnalyticsBlowKissUsed(character, chapterNumber, sessionNumber, NameOfKiss(type, isFreeByRewardedVideo));
}

AnalyticsForChatScreen::Parameters AnalyticsForChatScreen::GetChatScreenParameters(int chapterNumber) {
    return {{"chapter_number", chapterNumber}};
}

AnalyticsForChatScreen::Parameters AnalyticsForChatScreen::GetChatScreenParametersForOptionEvent(int chapterNumber,
                                                                                                 float charLevel,
                                                                                                 int selectNumber) {
    return {{"chapter_number", chapterNumber}, {"char_level", charLevel}, {"interactive_number", selectNumber}};
}
