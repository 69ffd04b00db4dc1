#pragma once

#include "game/Chat/InkTags/MessageMetadata.h"
#include "game/Chat/Parsing/DialogueLineParser.h"
#include "game/Chat/Parsing/InkChoiceVO.h"

/// The kinds 1 to 4 come from the player or the character and count as steps of a chapter. The others
/// are notices that the chat inserts.
enum class ChatMessageType {
    None = 0,
    UserChoice = 1,
    Photo = 2,
    Audio = 3,
    NpcMessage = 4,
    CharacterIsBack = 5,
    CharacterOffline = 6,
    BlowKiss = 7,
    AgeWarning = 8,
    PaidSessionPurchased = 9
};

enum class ChatMessageSource {
    Load = 0,  ///< rebuilt by the replay
    Chat = 1   ///< new
};

/// One entry of the conversation. Messages aren't saved: the replay makes them again.
struct ChatMessage {
    ChatMessageType Type = ChatMessageType::None;  ///< set when the message is added
    std::string Text;
    /// An answer also has the tags of the reaction to it.
    MessageMetadata Metadata;
    DialogueLineData DialogueLine;
    bool HasChoices = false;  ///< the player has sent the message
    InkChoiceVO SelectedChoice;

    static ChatMessage OfAnswer(InkChoiceVO choice, MessageMetadata metadata = {});
    /// The type that the message has, or will get when it is added.
    ChatMessageType SettledType() const;
    void AssignMessageType() { Type = SettledType(); }

    friend bool operator==(const ChatMessage&, const ChatMessage&) = default;
};

struct ChatHistoryMessageExtensions {
    /// The key under which the emoji of a message is saved: its "id" tag, or else the id of its photo or voice message,
    /// or else its text.
    static std::string GetSaveIdForMessage(const ChatMessage& message);
};
