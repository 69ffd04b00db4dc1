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

/// Does what the tags of a story say while the player watches: sessions begin and end, she pauses, reacts, grows
/// closer.
class MessageTagProcessor : public Referable {
public:
    static constexpr const char* LogChannel = "MessageTagProcessor";

    MessageTagProcessor(const CharacterInfo& character, ChatConversation& chat, IChatScreen& screen,
                        IChatScroll& scroll);

    /// Of a line that is only there for its tags.
    void ProcessServiceMessageTags(const MessageMetadata& metadata);
    /// A reaction to the last answer. One that isn't new is only shown.
    void ProcessLastOutMessageTags(const MessageMetadata& metadata, bool storyCompletelyLoaded);
    /// Of the message that has just arrived.
    void ProcessNewMessage(const ChatMessage& message);
    /// For the debug tools: nothing takes any time.
    void ApplyDebugChatParams() { _charReactionDelaySec = 0.001f; }
    /// The advert between two sessions.
    static void ShowSessionEndedInterstitial();

    Event<> OnStatusOnlineAchieved;
    Event<> OnStatusInactiveAchieved;
    /// Only when there is a next chapter.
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
