#pragma once

#include "engine/Draw/Text.h"
#include "engine/Draw/Text/GlyphAtlas.h"
#include "engine/Draw/Text/Typeface.h"

#include <cstdint>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

/// One drawn sign of a word. All lengths are parts of the text's size.
struct WordGlyph {
    Typeface* Face = nullptr;  ///< null when no font has the letter
    std::uint32_t Id = 0;
    int Letter = 0;  ///< the first letter of the word that it draws
    float Advance = 0;
    Vec2 Offset;
};
using WordShape = std::vector<WordGlyph>;

/// All fonts, and the words that were recently shaped with them.
class FontBook {
public:
    /// The one in use. Texts keep the one with which they were laid out.
    static const std::shared_ptr<FontBook>& Current();
    static void StartAnew();

    void Add(std::string name, int weight, const std::string& file, bool isFallback, int face);
    void SetLanguage(std::string language);
    const std::string& Language() const { return _language; }

    /// The face of a font that comes nearest to a weight; for an unknown name, one of the first font. May be null.
    Typeface* Find(std::string_view name, int weight);

    struct Features {
        bool Tabular = false;
        bool Ligatures = true;
    };
    /// Valid until the next call of `Tidy`.
    const WordShape& Shape(std::u32string_view word, Typeface* face, int weight, Features features);
    /// Forgets shaped words when there are very many.
    void Tidy();
    /// Changes whenever the same text might come out differently.
    int Edition() const { return _edition; }

    void SetPictures(std::function<SpriteRef(std::string_view)> find);
    SpriteRef Picture(const std::string& name);

    GlyphAtlas& Atlas() { return _atlas; }

private:
    struct Family {
        std::string Name;
        bool IsFallback = false;
        std::map<int, std::unique_ptr<Typeface>> Weights;

        Typeface* Nearest(int weight) const;
    };

    WordShape ShapeAnew(std::u32string_view typed, Typeface* face, int weight, Features features);
    Typeface* FaceFor(std::u32string_view character, Typeface* own, int weight);

    int _edition = 0;
    std::string _language = "en";
    std::vector<Family> _families;                     ///< in the order in which they were added
    std::vector<std::unique_ptr<Typeface>> _replaced;  ///< texts may still show them
    std::unordered_map<std::u32string, WordShape> _words;
    std::function<SpriteRef(std::string_view)> _findPicture;
    std::map<std::string, SpriteRef, std::less<>> _pictures;
    GlyphAtlas _atlas;
};
