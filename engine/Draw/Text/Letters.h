#pragma once

#include <cstdint>
#include <span>
#include <string>
#include <string_view>
#include <vector>

/// What readers see as one letter, and where a line may end.
namespace Letters {

/// For each code point whether a letter begins there: accents, joined emoji and flags are parts of one.
std::vector<bool> Starts(std::u32string_view text);
/// For each code point whether a new line may begin there, by the rules of the language.
std::vector<bool> LineStarts(std::u32string_view text, const std::string& language);

/// How often the direction is reversed at each code point, in a text that goes from left to right: Hebrew once, a
/// number in Hebrew twice. Empty when nothing is reversed.
std::vector<std::uint8_t> Turns(std::u32string_view text);
/// A line's code points, by their numbers, as they stand from left to right.
std::vector<int> FromLeftToRight(std::span<const std::uint8_t> turns);
bool IsRightToLeft(char32_t letter);

/// Whether this letter is shown as a coloured picture if a font has one.
bool IsEmoji(std::u32string_view letter);
/// With the apostrophes and quotes of printed books in place of the upright ones that people type.
std::u32string AsPrinted(std::u32string_view word);
/// Marks that choose or join the signs beside them and have no look of their own.
bool IsJoiner(char32_t letter);

}  // namespace Letters
