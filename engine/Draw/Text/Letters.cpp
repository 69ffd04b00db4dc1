/*
 * Finds where letters, lines and changes of direction begin in a text, and answers questions about
 * single letters, mostly by asking ICU. ICU counts in UTF-16 units while callers count in code
 * points, so Units converts the text and keeps the way back, and both Boundaries and Turns map
 * their results through it. Starts and LineStarts share Boundaries and differ in the iterator that
 * Find gives them. The levels from Turns, cut down to one line, are what FromLeftToRight puts into
 * visible order.
 */
#include "engine/Draw/Text/Letters.h"

#include "engine/Core/Log.h"

#include <algorithm>
#include <map>
#include <memory>
#include <unicode/ubidi.h>
#include <unicode/ubrk.h>
#include <unicode/uchar.h>

namespace {

// Starts takes a text that is wholly below this as one letter per code point and doesn't ask ICU.
constexpr char32_t FirstThatMayJoin = 0x300;
constexpr char32_t FirstThatMayTurn = 0x590;
constexpr char32_t TextStyleMark = 0xFE0E;
constexpr char32_t PictureStyleMark = 0xFE0F;

using Iterator = std::unique_ptr<UBreakIterator, decltype(&ubrk_close)>;

/// Opening one reads its rules, which takes far longer than using it.
UBreakIterator* Find(UBreakIteratorType type, const std::string& language) {
    static std::map<std::pair<int, std::string>, Iterator> known;
    // A failed attempt leaves its null entry in the map, so it is logged once and not repeated.
    const auto [place, isNew] = known.try_emplace({type, language}, nullptr, &ubrk_close);
    if (!isNew) return place->second.get();
    UErrorCode error = U_ZERO_ERROR;
    place->second.reset(ubrk_open(type, language.c_str(), nullptr, 0, &error));
    if (U_SUCCESS(error)) return place->second.get();
    place->second.reset();
    Log::Error("Text", "no rules for breaking lines in \"{}\": {}", language, u_errorName(error));
    return nullptr;
}

/// The text in ICU's format, and which letter each unit belongs to.
struct Units {
    std::u16string Text;
    std::vector<int> LetterOf;

    explicit Units(std::u32string_view text) {
        Text.reserve(text.size() + 1);
        LetterOf.reserve(text.size() + 1);
        for (std::size_t i = 0; i < text.size(); ++i) {
            const char32_t letter = text[i];
            // U+1F600 becomes the two units D83D and DE00, and both get the number of the same
            // letter.
            if (letter > 0xFFFF) {
                Text += static_cast<char16_t>(U16_LEAD(letter));
                Text += static_cast<char16_t>(U16_TRAIL(letter));
                LetterOf.push_back(static_cast<int>(i));
            } else {
                Text += static_cast<char16_t>(letter);
            }
            LetterOf.push_back(static_cast<int>(i));
        }
    }
};

std::vector<bool> Boundaries(std::u32string_view text, UBreakIterator* iterator) {
    // Without an iterator every code point counts as a boundary.
    std::vector<bool> starts(text.size(), iterator == nullptr);
    if (!iterator || text.empty()) return starts;

    const auto [units, letterOf] = Units(text);
    UErrorCode error = U_ZERO_ERROR;
    // ICU reads the units in place, so they must live until the loop is done.
    ubrk_setText(iterator, units.data(), static_cast<std::int32_t>(units.size()), &error);
    if (U_FAILURE(error)) return starts;
    for (int at = ubrk_first(iterator); at != UBRK_DONE; at = ubrk_next(iterator)) {
        // The end of the text is a boundary too, but no letter begins there.
        if (at < static_cast<int>(units.size())) starts[static_cast<std::size_t>(letterOf[at])] = true;
    }
    return starts;
}

/// No line begins with a dash, and none ends with a Russian word of one letter.
bool IsBindingSpace(std::u32string_view text, std::size_t at) {
    if (text[at] != ' ' || at == 0 || at + 1 == text.size()) return false;
    // In "я и ты" both spaces bind: the first follows a letter at the very start, the second a
    // letter with a space before it.
    const bool followsOneLetter = text[at - 1] >= U'А' && text[at - 1] <= U'я' && (at == 1 || text[at - 2] == ' ');
    return followsOneLetter || text[at + 1] == U'—';
}

}  // namespace

namespace Letters {

std::vector<bool> Starts(std::u32string_view text) {
    const bool isPlain = std::ranges::all_of(text, [](char32_t letter) { return letter < FirstThatMayJoin; });
    return isPlain ? std::vector<bool>(text.size(), true) : Boundaries(text, Find(UBRK_CHARACTER, "en"));
}

std::vector<bool> LineStarts(std::u32string_view text, const std::string& language) {
    // An inline picture stays on the line of the word or price beside it.
    std::u32string words(text);
    std::ranges::replace(words, U'\uFFFC', U'a');
    // The test reads the untouched text, not the copy: in "я и ты" the first space has already
    // become U+00A0 in the copy, and "и" would no longer look like a word of its own.
    for (std::size_t i = 0; i < words.size(); ++i)
        if (IsBindingSpace(text, i)) words[i] = U'\u00A0';
    // "Strict" also keeps small kana and the long vowel mark from the start of a line.
    return Boundaries(words, Find(UBRK_LINE, language + "@lb=strict"));
}

bool IsRightToLeft(char32_t letter) {
    if (letter < FirstThatMayTurn) return false;
    const UCharDirection way = u_charDirection(static_cast<UChar32>(letter));
    return way == U_RIGHT_TO_LEFT || way == U_RIGHT_TO_LEFT_ARABIC;
}

std::vector<std::uint8_t> Turns(std::u32string_view text) {
    if (std::ranges::none_of(text, IsRightToLeft)) return {};
    const Units units(text);
    UErrorCode error = U_ZERO_ERROR;
    const std::unique_ptr<UBiDi, decltype(&ubidi_close)> reader(ubidi_open(), &ubidi_close);
    // Level 0 makes the text run from left to right, whatever its first letter is.
    ubidi_setPara(reader.get(), units.Text.data(), static_cast<std::int32_t>(units.Text.size()), 0, nullptr, &error);
    const UBiDiLevel* const levels = ubidi_getLevels(reader.get(), &error);
    if (U_FAILURE(error)) return {};
    std::vector<std::uint8_t> turns(text.size());
    // Both halves of a surrogate pair have the same level, so the second write changes nothing.
    for (std::size_t i = 0; i < units.Text.size(); ++i)
        turns[static_cast<std::size_t>(units.LetterOf[i])] = levels[i];
    return turns;
}

// Each entry of the result is the number of the code point shown at that place: turns 0, 1, 1, 0
// give 0, 2, 1, 3.
std::vector<int> FromLeftToRight(std::span<const std::uint8_t> turns) {
    std::vector<int> order(turns.size());
    ubidi_reorderVisual(turns.data(), static_cast<std::int32_t>(turns.size()), order.data());
    return order;
}

bool IsEmoji(std::u32string_view letter) {
    // A mark for text style wins over everything else in the letter.
    if (letter.find(TextStyleMark) != letter.npos) return false;
    return std::ranges::any_of(letter, [](char32_t part) {
        return part == PictureStyleMark ||
               (part >= 0x2000 && u_hasBinaryProperty(static_cast<UChar32>(part), UCHAR_EMOJI_PRESENTATION));
    });
}

// Expects a single word: a blank isn't among the signs that let a quote open, so a quote after a
// blank would come out as a closing one.
std::u32string AsPrinted(std::u32string_view word) {
    std::u32string printed(word);
    for (std::size_t i = 0; i < printed.size(); ++i) {
        // Looks at the sign already replaced, so in a word that begins with "' both marks open. In
        // "don't" the mark follows a letter and closes.
        const bool opens = i == 0 || std::u32string_view(U"([“‘—–").find(printed[i - 1]) != std::u32string_view::npos;
        if (printed[i] == U'\'') printed[i] = opens ? U'‘' : U'’';
        if (printed[i] == U'"') printed[i] = opens ? U'“' : U'”';
    }
    return printed;
}

bool IsJoiner(char32_t letter) {
    // The soft hyphen, 0xAD, is the lowest code point with this property; below it the lookup is
    // spared.
    return letter >= 0xAD && u_hasBinaryProperty(static_cast<UChar32>(letter), UCHAR_DEFAULT_IGNORABLE_CODE_POINT);
}

}  // namespace Letters
