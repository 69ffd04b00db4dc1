#pragma once

#include "engine/Draw/Text.h"

#include <string>
#include <string_view>
#include <vector>

/// The look that tags give to a run of letters.
struct TextLook {
    std::string Font;
    int Weight = 500;
    float Scale = 1;  ///< parts of the text's own size
    float Tracking = 0;
    bool HasTint = false;  ///< without one, the letters take the colour of the text
    Color Tint;
    float Alpha = 1;
    bool IsStruck = false;
    std::string Link;
    std::string Picture;  ///< the name of an inline picture, which is a stretch of one letter
};

/// A text without its tags.
struct StyledText {
    struct Run {
        int First;
        TextLook Look;
    };

    std::u32string Letters;
    std::vector<int> Bytes;  ///< where each letter begins in the source text, and its end
    std::vector<Run> Runs;   ///< at least one; each reaches to the next

    static constexpr char32_t PictureLetter = 0xFFFC;

    /// The letters that replace a missing inline picture, such as an emoji of the font; or "".
    static inline std::string_view (*FindLettersForPicture)(std::string_view name) = nullptr;

    /// Broken UTF-8 becomes "�". Tags count as text when the style says so.
    static StyledText Read(std::string_view text, const TextStyle& style);
};
