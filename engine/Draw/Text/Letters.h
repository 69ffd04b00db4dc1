#pragma once

#include <cstdint>
#include <span>
#include <string>
#include <string_view>
#include <vector>

/// What a reader takes for one letter, and where a line may end.
namespace Letters {

/// For each code point whether a letter begins there: accents, joined emoji and flags are parts of one.
std::vector<bool> Starts(std::u32string_view text);
/// For each code point whether a new line may begin there, by the habits of the language.
std::vector<bool> LineStarts(std::u32string_view text, const std::string& language);

/// How often each code point is turned against the way of the text, which goes from left to right: Hebrew once, a
/// number in Hebrew twice. Empty when nothing is turned.
std::vector<std::uint8_t> Turns(std::u32string_view text);
/// A line's code points, by their numbers, as they stand from left to right.
std::vector<int> FromLeftToRight(std::span<const std::uint8_t> turns);
bool IsRightToLeft(char32_t letter);

/// Whether this letter is shown as a colourful picture wherever there is one.
bool IsEmoji(std::u32string_view letter);
/// With the apostrophes and quotes of a book, where people type upright ones.
std::u32string AsPrinted(std::u32string_view word);
/// Marks that choose or join the signs beside them and have no look of their own.
bool IsJoiner(char32_t letter);

}  // namespace Letters
