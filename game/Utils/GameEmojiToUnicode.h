#pragma once

#include <optional>
#include <string_view>

/// Maps the names of the game's own emoji to Unicode characters, for texts outside the game.
class GameEmojiToUnicode {
public:
    static constexpr const char* LogChannel = "GameEmojiToUnicode";

    /// "gem" gives "💎". An unknown name gives an empty result and is logged.
    static std::optional<std::string_view> TryGetEmojiUnicodeByName(std::string_view gameEmojiName);
    /// Makes "<sprite name=wink>" in texts show the game's own drawing, or the font's emoji if there is none.
    static void ShowInTexts();
};
