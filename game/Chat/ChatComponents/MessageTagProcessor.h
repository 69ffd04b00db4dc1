#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "engine/Scene/Routine.h"
#include "game/Chat/InkSave/ChatMessage.h"
#include "game/Chat/InkTags/CharEmojiData.h"
#include "game/Managers/Chat/ChatData.h"

class CharacterInfo;
class ChatConversation;
class IChatScreen;
class IChatScroll;

/// Runs the tags of a story in the open chat: sessions begin and end, the character pauses or reacts, and relationship
/// progress is given.
class MessageTagProcessor : public Referable {
public:
    static constexpr const char* LogChannel = "MessageTagProcessor";

    MessageTagProcessor(const CharacterInfo& character, ChatConversation& chat, IChatScreen& screen,
                        IChatScroll& scroll);

    /// Runs the tags of a command line.
    void ProcessServiceMessageTags(const MessageMetadata& metadata);
    /// Runs the reaction to the last answer. A reaction that isn't new is only shown.
    void ProcessLastOutMessageTags(const MessageMetadata& metadata, bool storyCompletelyLoaded);
    /// Runs the tags of a new message.
    void ProcessNewMessage(const ChatMessage& message);
    /// For the debug tools: removes the delays.
    void ApplyDebugChatParams() { _charReactionDelaySec = 0.001f; }
    /// Asks for the interstitial between two sessions.
    static void ShowSessionEndedInterstitial();

    Event<> OnStatusOnlineAchieved;
    Event<> OnStatusInactiveAchieved;
    /// Raised only when there is a next chapter.
    Event<> OnStatusOfflineAchieved;

private:
    void ProcessStatusOnlineTag();
    void ProcessStatusInactiveTag(std::string_view argument);
    void ProcessStatusOfflineTag();
    void ProcessCutsceneTag(const MessageMetadata& metadata);
    bool TakeFinishedWait();
    bool IsOnNewGround() const;
    void SetNotOnlineStatus(ChatState state, std::string_view argument);
    Date SelectNextOnlineDate(ChatState state, std::string_view argument) const;
    Task<> SayGoodbye();
    Routine AddCharEmoji(int messageIndex, CharEmojiData emoji);
    void RemovePlayerEmojiesFromOldMessages();

    const CharacterInfo& _character;
    ChatConversation& _chat;
    IChatScreen& _screen;
    IChatScroll& _scroll;
    float _charReactionDelaySec;
};
