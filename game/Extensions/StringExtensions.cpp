/*
 * Compares, trims and rewrites UTF-8 texts. Letters are read as whole code points with ICU and
 * folded one by one, so the comparisons that ignore case work beyond ASCII. The remaining
 * functions replace or add tags and choose the form of a noun.
 */
#include "game/Extensions/StringExtensions.h"

#include "game/Utils/GameEmojiToUnicode.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>
#include <unicode/uchar.h>
#include <unicode/utf8.h>

static UChar32 NextFolded(std::string_view text, std::size_t& at) {
    UChar32 letter = 0;
    // Moves `at` behind one code point. Broken UTF-8 gives a negative letter but still moves on,
    // so the callers' loops end.
    U8_NEXT(text.data(), at, text.size(), letter);
    // Simple folding maps one letter to one letter, so "ß" doesn't equal "ss".
    return u_foldCase(letter, U_FOLD_CASE_DEFAULT);
}

bool EqualsIgnoreCase(std::string_view a, std::string_view b) {
    std::size_t i = 0, k = 0;
    while (i < a.size() && k < b.size())
        if (NextFolded(a, i) != NextFolded(b, k)) return false;
    // Both must end together, otherwise "gem" would equal "gems".
    return i == a.size() && k == b.size();
}

static std::u32string Folded(std::string_view text) {
    std::u32string letters;
    for (std::size_t at = 0; at < text.size();)
        letters += static_cast<char32_t>(NextFolded(text, at));
    return letters;
}

bool HasPartIgnoreCase(std::string_view text, std::string_view part) {
    // An empty part is found in every text.
    return Folded(text).find(Folded(part)) != std::u32string::npos;
}

std::string Trim(std::string_view text) {
    UChar32 letter = 0;
    int begin = 0, end = static_cast<int>(text.size());
    // `begin` follows `next` only after white space; the break leaves it in front of the first
    // letter to keep.
    for (int next = 0; next < end; begin = next) {
        U8_NEXT(text.data(), next, end, letter);
        if (!u_isUWhiteSpace(letter)) break;
    }
    // `begin` is the lower limit, so a text of nothing but white space ends as an empty one.
    for (int before = end; before > begin; end = before) {
        U8_PREV(text.data(), begin, before, letter);
        if (!u_isUWhiteSpace(letter)) break;
    }
    return std::string(text.substr(begin, end - begin));
}

std::vector<std::string> Except(const std::vector<std::string>& texts, const std::vector<std::string>& excluded) {
    std::vector<std::string> rest;
    // Keeps the order and the duplicates of `texts`.
    std::ranges::copy_if(texts, std::back_inserter(rest),
                         [&](const std::string& text) { return !ContainsIgnoreCase(excluded, text); });
    return rest;
}

static void ReplaceAll(std::string& text, std::string_view old, std::string_view with) {
    // Goes on behind the inserted text, so that isn't searched again.
    for (std::size_t at = text.find(old); at != std::string::npos; at = text.find(old, at + with.size()))
        text.replace(at, old.size(), with);
}

std::string ReplaceSpriteNameTagsToEmojiUnicode(std::string phrase) {
    static constexpr std::string_view start = "<sprite name=";
    for (std::size_t at = phrase.find(start); at != std::string::npos; at = phrase.find(start)) {
        const std::size_t end = phrase.find('>', at);
        if (end == std::string::npos) break;  // not a tag, since it has no end
        // A copy, because `name` points into it while ReplaceAll changes the phrase. All copies of
        // this tag are replaced in one round.
        const std::string tag = phrase.substr(at, end + 1 - at);
        const std::string_view name = std::string_view(tag).substr(start.size(), tag.size() - start.size() - 1);
        ReplaceAll(phrase, tag, GameEmojiToUnicode::TryGetEmojiUnicodeByName(name).value_or(""));
    }
    return phrase;
}

std::string ContentBasedColorize(const std::string& text) {
    return fmt::format("<color=#{}>{}</color>", Tirvo::GetColorStringFor(text), text);
}

std::string_view GetNumeralDeclensionForm(int number, std::string_view one, std::string_view two,
                                          std::string_view five) {
    // The tens digit comes first: 11 to 19 and 111 to 119 take `five` whatever their last digit
    // is. Otherwise 21 takes `one`, 22 `two` and 30 `five`.
    if (number < 0 || number / 10 % 10 == 1) return five;
    const int last = number % 10;
    return last == 1 ? one : last >= 2 && last <= 4 ? two : five;
}
