#pragma once

#include <optional>
#include <string_view>

/// The emoji that the game draws itself, as letters that every other app knows.
class GameEmojiToUnicode {
public:
    static constexpr const char* LogChannel = "GameEmojiToUnicode";

    /// "gem" gives "💎". Nothing, and a line in the log, for an unknown name.
    static std::optional<std::string_view> TryGetEmojiUnicodeByName(std::string_view gameEmojiName);
    /// From now on "<sprite name=wink>" in a text shows the game's own drawing, or else the emoji of the font.
    static void ShowInTexts();
};
