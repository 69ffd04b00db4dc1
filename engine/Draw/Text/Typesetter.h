#pragma once

#include "engine/Draw/Text/FontBook.h"
#include "engine/Draw/Text/Markup.h"

#include <memory>
#include <string_view>
#include <vector>

/// A text with a place for every letter. The origin is its top left corner, y upward; lengths are canvas units.
struct TypesetText {
    struct Glyph {
        Typeface* Face;  ///< null when no font has the letter
        std::uint32_t Id;
        int Run;
        int Character;
        float Size;
        Vec2 Pen;  ///< on the base line
    };
    struct Picture {
        SpriteRef Image;  ///< null when it is missing
        int Run;
        int Character;
        Box Place;
    };
    struct Character {
        int Byte;  ///< where it begins in the text
        int Run;
        int Line;
        float Left;
        float Right;
        bool IsRightToLeft = false;
    };
    struct Line {
        float Top;
        float Bottom;
        float Left;
        int FirstCharacter;
    };

    std::shared_ptr<FontBook> Book;  ///< owns the faces
    std::vector<StyledText::Run> Runs;
    std::vector<Glyph> Glyphs;  ///< in the order of the characters, as are the pictures
    std::vector<Picture> Pictures;
    std::vector<Character> Characters;
    std::vector<Line> Lines;
    Vec2 Size;
    float Left = 0;  ///< where the leftmost line begins
    int End = 0;     ///< bytes of the whole text
};

/// Everything that decides where the letters of a text go.
struct TextOrder {
    std::string Text;
    TextStyle Style;
    TextFit Fit;
    std::shared_ptr<FontBook> Book;
};

struct TextExtent {
    Vec2 Size;
    int Lines = 0;
};

/// How large the text will be, without placing any letter.
TextExtent Measure(const TextOrder& order);
TypesetText Typeset(const TextOrder& order);
