#pragma once

#include <string>

struct CharEmojiData;

/// Where the conversation puts its emoji. A message is named by its place in `ChatHistoryManager::ChatHistory()`; for
/// one that has no view at the moment, nothing happens.
class IChatScroll {
public:
    virtual ~IChatScroll() = default;

    /// She reacts to an answer, now.
    virtual void AddCharEmoji(int messageIndex, const CharEmojiData& emoji) = 0;
    /// She has done so before: no animation, no sound.
    virtual void LoadCharEmoji(int messageIndex, const std::string& emojiName) = 0;
    /// The player may react to her message.
    virtual void AddPlayerEmoji(int messageIndex, const std::string& arguments, const std::string& saveId) = 0;
    virtual void RemoveEmoji(int messageIndex) = 0;
};
