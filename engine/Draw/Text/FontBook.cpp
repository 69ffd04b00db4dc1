#include "engine/Draw/Text/FontBook.h"

#include "engine/Core/Log.h"
#include "engine/Draw/Text/Letters.h"

#include <algorithm>
#include <cstdlib>
#include <hb.h>

namespace {

constexpr std::size_t MostWords = 20'000;

bool IsSameName(std::string_view a, std::string_view b) {
    return std::ranges::equal(a, b,
                              [](unsigned char x, unsigned char y) { return std::tolower(x) == std::tolower(y); });
}

std::shared_ptr<FontBook>& Book() {
    // Never destroyed: other things that live to the end may still hold texts.
    static auto* const book = new std::shared_ptr<FontBook>(std::make_shared<FontBook>());
    return *book;
}

bool IsSpace(char32_t letter) {
    return letter == ' ' || letter == 0xA0 || (letter >= 0x2000 && letter <= 0x200A) || letter == 0x202F ||
           letter == 0x205F || letter == 0x3000;
}

}  // namespace

Typeface* FontBook::Family::Nearest(int weight) const {
    const auto nearest =
        std::ranges::min_element(Weights, {}, [weight](const auto& entry) { return std::abs(entry.first - weight); });
    return nearest == Weights.end() ? nullptr : nearest->second.get();
}

const std::shared_ptr<FontBook>& FontBook::Current() {
    return Book();
}

void FontBook::StartAnew() {
    Book() = std::make_shared<FontBook>();
}

void FontBook::Add(std::string name, int weight, const std::string& file, bool isFallback, int face) {
    _words.clear();
    auto family = std::ranges::find_if(_families, [&](const Family& known) { return IsSameName(known.Name, name); });
    if (family == _families.end()) {
        _families.push_back({.Name = std::move(name), .IsFallback = isFallback});
        family = _families.end() - 1;
    }
    std::unique_ptr<Typeface>& place = family->Weights[weight];
    if (place) _replaced.push_back(std::move(place));
    place = std::make_unique<Typeface>(file, face);
}

void FontBook::SetLanguage(std::string language) {
    if (language == _language) return;
    _language = std::move(language);
    _words.clear();
}

Typeface* FontBook::Find(std::string_view name, int weight) {
    for (const Family& family : _families) {
        if (IsSameName(family.Name, name)) return family.Nearest(weight);
    }
    return _families.empty() ? nullptr : _families.front().Nearest(weight);
}

Typeface* FontBook::FaceFor(std::u32string_view character, Typeface* own, int weight) {
    const auto hasAll = [character](Typeface* face) {
        return face && std::ranges::all_of(character, [face](char32_t letter) {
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

const WordShape& FontBook::Shape(std::u32string_view word, Typeface* face, int weight, Features features) {
    // The key begins with what else decides the shape.
    static std::u32string key;
    const auto id = reinterpret_cast<std::uintptr_t>(face);
    key.assign({static_cast<char32_t>(id), static_cast<char32_t>(id >> 32),
                static_cast<char32_t>(weight * 4 + features.Tabular * 2 + features.Ligatures)});
    key += word;
    const auto known = _words.find(key);
    if (known != _words.end()) return known->second;
    return _words.emplace(key, ShapeAnew(word, face, weight, features)).first->second;
}

WordShape FontBook::ShapeAnew(std::u32string_view word, Typeface* own, int weight, Features features) {
    WordShape shape;
    const std::vector<bool> starts = Letters::Starts(word);
    const auto endOfLetter = [&](std::size_t from) {
        while (++from < word.size() && !starts[from]) {
        }
        return from;
    };

    hb_buffer_t* const buffer = hb_buffer_create();
    std::size_t first = 0;
    while (first < word.size()) {
        std::size_t end = endOfLetter(first);
        Typeface* const face = FaceFor(word.substr(first, end - first), own, weight);
        while (end < word.size()) {
            const std::size_t next = endOfLetter(end);
            if (FaceFor(word.substr(end, next - end), own, weight) != face) break;
            end = next;
        }
        // What no font has is drawn with the font's own sign for that, or with none at all.
        Typeface* const drawing = face ? face : own;
        hb_font_t* const font = drawing ? drawing->ForShaping() : nullptr;
        if (!font) {
            for (; first < end; first = endOfLetter(first)) {
                const bool isSeen = !IsSpace(word[first]);
                shape.push_back({.Letter = static_cast<int>(first), .Advance = isSeen ? 0.6f : 0.25f});
            }
            continue;
        }

        hb_buffer_clear_contents(buffer);
        hb_buffer_add_utf32(buffer, reinterpret_cast<const std::uint32_t*>(word.data()), static_cast<int>(word.size()),
                            static_cast<unsigned>(first), static_cast<int>(end - first));
        hb_buffer_set_direction(buffer, HB_DIRECTION_LTR);
        hb_buffer_set_language(buffer, hb_language_from_string(_language.c_str(), -1));
        hb_buffer_guess_segment_properties(buffer);
        const auto feature = [](const char(&tag)[5], bool isOn) {
            return hb_feature_t{HB_TAG(tag[0], tag[1], tag[2], tag[3]), isOn, HB_FEATURE_GLOBAL_START,
                                HB_FEATURE_GLOBAL_END};
        };
        const hb_feature_t wanted[] = {feature("tnum", features.Tabular), feature("liga", features.Ligatures),
                                       feature("clig", features.Ligatures)};
        hb_shape(font, buffer, wanted, std::size(wanted));

        unsigned count = 0;
        const hb_glyph_info_t* const glyphs = hb_buffer_get_glyph_infos(buffer, &count);
        const hb_glyph_position_t* const places = hb_buffer_get_glyph_positions(buffer, &count);
        const float size = 1 / static_cast<float>(hb_face_get_upem(hb_font_get_face(font)));
        for (unsigned i = 0; i < count; ++i) {
            shape.push_back(
                {.Face = drawing,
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

void FontBook::Tidy() {
    if (_words.size() > MostWords) _words.clear();
}

void FontBook::SetPictures(std::function<SpriteRef(std::string_view)> find) {
    _findPicture = std::move(find);
    _pictures.clear();
}

SpriteRef FontBook::Picture(const std::string& name) {
    const auto known = _pictures.find(name);
    if (known != _pictures.end()) return known->second;
    SpriteRef picture = _findPicture ? _findPicture(name) : nullptr;
    if (!picture) Log::Warning("Text", "no inline picture is called \"{}\"", name);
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
