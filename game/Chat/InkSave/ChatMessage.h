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
    Load = 0,  ///< rebuilt from the save
    Chat = 1   ///< has just arrived
};

/// One entry of the conversation. Messages aren't saved: the replay makes them again.
struct ChatMessage {
    ChatMessageType Type = ChatMessageType::None;  ///< settled when it joins the conversation
    std::string Text;
    /// An answer also has the tags of the reaction to it.
    MessageMetadata Metadata;
    DialogueLineData DialogueLine;
    bool HasChoices = false;  ///< the player has sent it
    InkChoiceVO SelectedChoice;

    static ChatMessage OfAnswer(InkChoiceVO choice, MessageMetadata metadata = {});
    /// The type that it has, or will get.
    ChatMessageType SettledType() const;
    void AssignMessageType() { Type = SettledType(); }

    friend bool operator==(const ChatMessage&, const ChatMessage&) = default;
};

struct ChatHistoryMessageExtensions {
    /// Under which its emoji is saved: its "id" tag, or else the id of its medium, or else its text.
    static std::string GetSaveIdForMessage(const ChatMessage& message);
};
