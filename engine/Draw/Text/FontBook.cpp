/*
 * Chooses a font for each letter of a word and turns the word into a list of glyphs, measured in
 * parts of the text's size. `Shape` looks a word up among those already shaped; otherwise
 * `ShapeAnew` splits it into runs of one face with the help of `FaceFor` and hands each run to
 * HarfBuzz. Added fonts and a changed language drop the shaped words and raise the edition, while
 * a new source of pictures raises the edition but leaves the words. The functions in `Fonts` pass
 * everything on to the current book.
 */
#include "engine/Draw/Text/FontBook.h"

#include "engine/Core/Ascii.h"
#include "engine/Core/Log.h"
#include "engine/Draw/Text/Letters.h"

#include <algorithm>
#include <cstdlib>
#include <hb.h>

namespace {

// Checked only in `Tidy`, so the store may grow past this between two calls.
constexpr std::size_t MostWords = 20'000;

std::shared_ptr<FontBook>& Book() {
    // Never destroyed: other static objects may still hold texts.
    static auto* const book = new std::shared_ptr<FontBook>(std::make_shared<FontBook>());
    return *book;
}

// Spaces never send a run to another font: `FaceFor` accepts them even when the face has no glyph
// for them.
bool IsSpace(char32_t letter) {
    return letter == ' ' || letter == 0xA0 || (letter >= 0x2000 && letter <= 0x200A) || letter == 0x202F ||
           letter == 0x205F || letter == 0x3000;
}

/// Signs that both Western and East Asian writing use, each with its own width and height.
bool IsShared(char32_t letter) {
    return letter == U'…' || letter == U'—' || letter == U'·' || (letter >= U'‘' && letter <= U'”');
}

// Hangul syllables, from 0xAC00 on, lie outside these ranges, so a shared sign next to one is
// looked up like any other letter.
bool IsEastAsian(char32_t letter) {
    return (letter >= 0x2E80 && letter < 0xA000) || (letter >= 0xF900 && letter < 0xFB00) ||
           (letter >= 0xFF00 && letter < 0xFFF0) || (letter >= 0x20000 && letter < 0x40000);
}

/// The letter next to a run of shared signs that decides which writing they belong to: the one before, or else the one
/// after.
char32_t Neighbour(std::u32string_view word, std::size_t at) {
    // In “愛” the opening quote finds nothing before it and looks ahead to 愛; the closing one finds
    // 愛 at once. A word made only of shared signs yields a space, which counts as not East Asian.
    for (std::size_t i = at; i-- > 0;) {
        if (!IsShared(word[i])) return word[i];
    }
    while (at < word.size() && IsShared(word[at]))
        ++at;
    return at < word.size() ? word[at] : U' ';
}

}  // namespace

// The map is sorted and the first minimum wins, so a tie goes to the lighter face: with 500 and
// 700 at hand, 600 gives 500.
Typeface* FontBook::Family::Nearest(int weight) const {
    const auto nearest =
        std::ranges::min_element(Weights, {}, [weight](const auto& entry) { return std::abs(entry.first - weight); });
    return nearest == Weights.end() ? nullptr : nearest->second.get();
}

const std::shared_ptr<FontBook>& FontBook::Current() {
    return Book();
}

// Whoever still holds the former book keeps it alive, together with its faces and atlas.
void FontBook::StartAnew() {
    Book() = std::make_shared<FontBook>();
}

// Shaped words must go even when the name is new, because another fallback can supply letters that
// were missing. `isFallback` counts only when the name is added for the first time; later weights
// join the family as it is.
void FontBook::Add(std::string name, int weight, const std::string& file, bool isFallback, int face) {
    ++_edition;
    _words.clear();
    auto family = std::ranges::find_if(_families,
                                       [&](const Family& known) { return Ascii::IsSameWithoutCase(known.Name, name); });
    if (family == _families.end()) {
        _families.push_back({.Name = std::move(name), .IsFallback = isFallback});
        family = _families.end() - 1;
    }
    std::unique_ptr<Typeface>& place = family->Weights[weight];
    // Shaped glyphs point to their face without owning it, so a replaced face has to live as long
    // as the book.
    if (place) _replaced.push_back(std::move(place));
    place = std::make_unique<Typeface>(file, face);
}

void FontBook::SetLanguage(std::string language) {
    if (language == _language) return;
    _language = std::move(language);
    ++_edition;
    _words.clear();
}

Typeface* FontBook::Find(std::string_view name, int weight) {
    for (const Family& family : _families) {
        if (Ascii::IsSameWithoutCase(family.Name, name)) return family.Nearest(weight);
    }
    return _families.empty() ? nullptr : _families.front().Nearest(weight);
}

// An emoji prefers a coloured fallback, then the own face, then the first fallback that has it.
// Other letters take the own face, then the first uncoloured fallback, then a coloured one. Null
// when no usable face has the whole character.
Typeface* FontBook::FaceFor(std::u32string_view character, Typeface* own, int weight) {
    const auto hasAll = [character](Typeface* face) {
        return face && face->ForShaping() && std::ranges::all_of(character, [face](char32_t letter) {
                   return IsSpace(letter) || Letters::IsJoiner(letter) || face->Has(letter);
               });
    };
    const bool isEmoji = Letters::IsEmoji(character);
    if (!isEmoji && hasAll(own)) return own;
    Typeface* plain = isEmoji && hasAll(own) ? own : nullptr;
    for (const Family& family : _families) {
        if (!family.IsFallback) continue;
        Typeface* const face = family.Nearest(weight);
        if (!hasAll(face)) continue;
        if (face->IsColoured() == isEmoji) return face;
        if (!plain) plain = face;
    }
    return plain;
}

// The reference survives later insertions, since an unordered_map does not move its elements.
// Whatever empties the store ends it, so `Add` and `SetLanguage` do so as well as `Tidy`.
const WordShape& FontBook::Shape(std::u32string_view word, Typeface* face, int weight, Features features) {
    // The key begins with everything else that decides the shape.
    static std::u32string key;
    const auto id = reinterpret_cast<std::uintptr_t>(face);
    // The weight belongs to the key because it also picks the fallback faces. The two lowest bits
    // hold the features: 700 with both switched on gives 2803. The language can be left out, as
    // changing it empties the store.
    key.assign({static_cast<char32_t>(id), static_cast<char32_t>(id >> 32),
                static_cast<char32_t>(weight * 4 + features.Tabular * 2 + features.Ligatures)});
    key += word;
    const auto known = _words.find(key);
    if (known != _words.end()) return known->second;
    return _words.emplace(key, ShapeAnew(word, face, weight, features)).first->second;
}

WordShape FontBook::ShapeAnew(std::u32string_view typed, Typeface* own, int weight, Features features) {
    // Otherwise a font may bend the apostrophe of "I've" and not that of "you're".
    const std::u32string word = Letters::AsPrinted(typed);
    WordShape shape;
    const std::vector<bool> starts = Letters::Starts(word);
    const auto endOfLetter = [&](std::size_t from) {
        // Steps at least once, so the loops below always move on, and marks that belong to a
        // letter stay in its run.
        while (++from < word.size() && !starts[from]) {
        }
        return from;
    };
    const auto faceAt = [&](std::size_t from) {
        // In "愛…" the dots come from the face that draws 愛, even if the own font has them too.
        if (IsShared(word[from])) {
            const char32_t neighbour = Neighbour(word, from);
            if (IsEastAsian(neighbour)) return FaceFor({&neighbour, 1}, own, weight);
        }
        return FaceFor(std::u32string_view(word).substr(from, endOfLetter(from) - from), own, weight);
    };

    hb_buffer_t* const buffer = hb_buffer_create();
    std::size_t first = 0;
    while (first < word.size()) {
        Typeface* const face = faceAt(first);
        std::size_t end = endOfLetter(first);
        // Neighbours with the same face are shaped together; kerning and ligatures do not reach
        // across two runs.
        while (end < word.size() && faceAt(end) == face)
            end = endOfLetter(end);
        if (!face) {
            for (; first < end; first = endOfLetter(first)) {
                // Without any face each letter still takes up room: at size 40 a space is 10 wide
                // and anything else 24.
                shape.push_back({.Letter = static_cast<int>(first), .Advance = IsSpace(word[first]) ? 0.25f : 0.6f});
            }
            continue;
        }

        hb_font_t* const font = face->ForShaping();
        hb_buffer_clear_contents(buffer);
        // HarfBuzz gets the whole word and the range to shape. It thus sees the letters around the
        // run, and its clusters count from the start of the word, as `Letter` requires.
        hb_buffer_add_utf32(buffer, reinterpret_cast<const std::uint32_t*>(word.data()), static_cast<int>(word.size()),
                            static_cast<unsigned>(first), static_cast<int>(end - first));
        const bool isTurned =
            std::ranges::any_of(std::u32string_view(word).substr(first, end - first), Letters::IsRightToLeft);
        // Clearing the buffer also forgot direction and language, so both are set for each run.
        // The guess afterwards fills in only what is still unset, here the script.
        hb_buffer_set_direction(buffer, isTurned ? HB_DIRECTION_RTL : HB_DIRECTION_LTR);
        hb_buffer_set_language(buffer, hb_language_from_string(_language.c_str(), -1));
        hb_buffer_guess_segment_properties(buffer);
        const auto feature = [](const char(&tag)[5], bool isOn) {
            return hb_feature_t{HB_TAG(tag[0], tag[1], tag[2], tag[3]), isOn, HB_FEATURE_GLOBAL_START,
                                HB_FEATURE_GLOBAL_END};
        };
        // Ligatures are on by default in HarfBuzz, so they must be named with the value 0 to be
        // switched off.
        const hb_feature_t wanted[] = {feature("tnum", features.Tabular), feature("liga", features.Ligatures),
                                       feature("clig", features.Ligatures)};
        hb_shape(font, buffer, wanted, std::size(wanted));
        if (isTurned) hb_buffer_reverse_clusters(buffer);  // the typesetter counts from the first letter on

        unsigned count = 0;
        const hb_glyph_info_t* const glyphs = hb_buffer_get_glyph_infos(buffer, &count);
        const hb_glyph_position_t* const places = hb_buffer_get_glyph_positions(buffer, &count);
        // From font units to parts of the size: with 1000 units per em, an advance of 550 becomes
        // 0.55.
        const float size = 1 / static_cast<float>(hb_face_get_upem(hb_font_get_face(font)));
        for (unsigned i = 0; i < count; ++i) {
            shape.push_back(
                {.Face = face,
                 .Id = glyphs[i].codepoint,
                 .Letter = static_cast<int>(glyphs[i].cluster),
                 .Advance = static_cast<float>(places[i].x_advance) * size,
                 .Offset =
                     Vec2(static_cast<float>(places[i].x_offset), static_cast<float>(places[i].y_offset)) * size});
        }
        first = end;
    }
    hb_buffer_destroy(buffer);
    return shape;
}

// Kept apart from `Shape` so that a caller can hold several shapes at once; call it only when none
// of them is in use.
void FontBook::Tidy() {
    if (_words.size() > MostWords) _words.clear();
}

void FontBook::SetPictures(std::function<SpriteRef(std::string_view)> find) {
    _findPicture = std::move(find);
    ++_edition;
    _pictures.clear();
}

SpriteRef FontBook::Picture(const std::string& name) {
    const auto known = _pictures.find(name);
    if (known != _pictures.end()) return known->second;
    SpriteRef picture = _findPicture ? _findPicture(name) : nullptr;
    if (!picture) Log::Warning("Text", "no inline picture is called \"{}\"", name);
    // A missing picture is stored as well, so its name is asked for and warned about once until
    // the source changes.
    return _pictures[name] = std::move(picture);
}

namespace Fonts {

void Add(std::string name, int weight, const std::string& file, bool isFallback, int face) {
    FontBook::Current()->Add(std::move(name), weight, file, isFallback, face);
}

void SetLanguage(std::string code) {
    FontBook::Current()->SetLanguage(std::move(code));
}

void SetInlinePictures(std::function<SpriteRef(std::string_view name)> find) {
    FontBook::Current()->SetPictures(std::move(find));
}

void Clear() {
    FontBook::StartAnew();
}

}  // namespace Fonts
