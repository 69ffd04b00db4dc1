/*
 * Builds the message for an answer of the player and derives, from the author, the text and the
 * tags of a message, its type and the key for its emoji.
 */
#include "game/Chat/InkSave/ChatMessage.h"

#include "game/Chat/InkTags/TagsUtil.h"

#include <utility>

ChatMessage ChatMessage::OfAnswer(InkChoiceVO choice, MessageMetadata metadata) {
    // The text is copied before the choice is moved into the last field; initializers run in this
    // order.
    return {.Text = choice.answer,
            .Metadata = std::move(metadata),
            .HasChoices = true,
            .SelectedChoice = std::move(choice)};
}

ChatMessageType ChatMessage::SettledType() const {
    if (Type != ChatMessageType::None) return Type;
    // Comes before the tag checks because an answer may carry a photo tag from the reaction and
    // must still be the player's.
    if (HasChoices) return ChatMessageType::UserChoice;
    if (Text == MessageMetadata::CMD && Metadata.ContainsTag(MessageMetadata::IMAGE)) return ChatMessageType::Photo;
    if (Text == MessageMetadata::CMD && Metadata.ContainsTag(MessageMetadata::AUDIO)) return ChatMessageType::Audio;
    return DialogueLine.author == DialogueLineAuthor::Player ? ChatMessageType::UserChoice
                                                             : ChatMessageType::NpcMessage;
}

std::string ChatHistoryMessageExtensions::GetSaveIdForMessage(const ChatMessage& message) {
    using enum ChatMessageType;
    if (const auto id = message.Metadata.TryGetArgumentForTag(MessageMetadata::ID)) return *id;
    const ChatMessageType type = message.SettledType();
    if (type == Photo || type == Audio) return TagsUtil::GetIdFromMetadata(message.Metadata);
    if (type != UserChoice && type != NpcMessage) return "";
    // A line that the story itself gives to the player is also a UserChoice but has no selected
    // choice, so its text is used.
    return message.HasChoices ? message.SelectedChoice.answer : message.Text;
}
