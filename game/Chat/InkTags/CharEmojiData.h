#pragma once

#include <string>
#include <string_view>

/// How the character reacts to an answer: "kiss", or "kiss,emoji_love".
struct CharEmojiData {
    explicit CharEmojiData(std::string_view arguments);

    std::string fillBarValue;  ///< the key of its progress points
    std::string emojiName;
    bool isValid = false;
};
