#pragma once

#include "engine/Draw/Renderer.h"

#include <functional>
#include <memory>
#include <string>
#include <string_view>

enum class TextAlign { Left, Centre, Right };

/// How a text looks.
struct TextStyle {
    std::string Font = "Manrope";
    int Weight = 500;       ///< 500 Medium, 600 SemiBold, 700 Bold, 800 ExtraBold
    float Size = 42;        ///< canvas units
    float LineHeight = 60;  ///< letters stand in the middle of it
    float Tracking = 0;     ///< space between letters, parts of the size
    bool Tabular = false;   ///< digits of one width
    bool Rich = true;       ///< reads tags; switch it off for what players type
    Color Tint = Color::White;

    friend bool operator==(const TextStyle&, const TextStyle&) = default;
};

/// How a text behaves when there is little room.
struct TextFit {
    float Width = 0;   ///< 0: as wide as it needs
    float Height = 0;  ///< 0: as high as it needs; else lines without room are cut like those of `MostLines`
    bool Wrap = true;
    int MostLines = 0;                  ///< 0: any number; the last one ends in "…"
    float SmallestSize = 0;             ///< shrinks down to this size before it wraps or is cut; 0: never
    TextAlign Align = TextAlign::Left;  ///< within `Width`, or within the longest line when there is none

    friend bool operator==(const TextFit&, const TextFit&) = default;
};

/// A rich text, laid out: `<b>`, `<color=#RRGGBB>`, `<alpha=#XX>`, `<cspace=0.1em>`, `<font="…">`, `<size=…>`,
/// `<sprite name=kiss>` (also with quotes) and `<link="id">`. Anything else in such brackets is shown as text.
class TextLayout {
public:
    TextLayout(std::string_view text, const TextStyle& style, const TextFit& fit);
    ~TextLayout();

    /// As wide as the longest line, as high as all lines.
    Vec2 Size() const;
    int LineCount() const;
    /// Letters that can be revealed one after another; tags count nothing, an inline picture is one.
    int CharacterCount() const;
    /// Where the letter stands; the origin is the layout's top left corner, y upward (so the places are negative).
    /// The box after the last one has no width: a caret stands there.
    Box CharacterBox(int index) const;
    /// The letter before which a caret at this place stands; the number of letters for the end.
    int CharacterAt(Vec2 place) const;
    /// Where the letter begins in the text, in bytes.
    int ByteAt(int index) const;
    /// The id of the link at a place, or near enough for a finger; else nothing.
    std::string_view LinkAt(Vec2 place) const;

    /// Draws with its top left corner at `corner`. `shown` letters at the most; -1 for all.
    /// `tint` colours the letters that have no colour from a tag, and its alpha fades everything.
    void Draw(Renderer& renderer, Vec2 corner, Color tint = Color::White, int shown = -1) const;

private:
    struct Data;
    std::unique_ptr<Data> _data;
};

/// Where the letters and inline pictures come from.
namespace Fonts {

/// Adds a font file, which is opened when its first letter is needed. A letter that the style's own font lacks is drawn
/// with the first fallback that has it. `face` chooses one of the fonts of a collection.
void Add(std::string name, int weight, const std::string& file, bool isFallback = false, int face = 0);
/// Chinese and Japanese write some letters differently, and have their own rules for breaking lines: "ja", "zh", "en" …
/// Holds for texts that are laid out from now on.
void SetLanguage(std::string code);
/// Pictures for `<sprite name=…>`; asked once for each name.
void SetInlinePictures(std::function<SpriteRef(std::string_view name)> find);
/// Forgets everything, for a new start in the same process.
void Clear();

}  // namespace Fonts
