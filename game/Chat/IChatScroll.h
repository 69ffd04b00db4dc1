#pragma once

#include <string>

struct CharEmojiData;

/// The list of messages as the conversation uses it. Indexes are those of `ChatHistoryManager::ChatHistory()`. Calls
/// for a message without a view do nothing.
class IChatScroll {
public:
    virtual ~IChatScroll() = default;

    virtual void JumpToEnd() = 0;
    /// Shows a new reaction of the character to an answer.
    virtual void AddCharEmoji(int messageIndex, const CharEmojiData& emoji) = 0;
    /// Shows an earlier reaction, without animation and sound.
    virtual void LoadCharEmoji(int messageIndex, const std::string& emojiName) = 0;
    /// Offers the player a reaction to the character's message.
    virtual void AddPlayerEmoji(int messageIndex, const std::string& arguments, const std::string& saveId) = 0;
    virtual void RemoveEmoji(int messageIndex) = 0;
};
