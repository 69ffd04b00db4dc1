#pragma once

#include <algorithm>
#include <ranges>
#include <string>
#include <string_view>
#include <vector>

/// Capital and small letters are the same, in every alphabet and whatever the device's language.
bool EqualsIgnoreCase(std::string_view a, std::string_view b);

bool HasPartIgnoreCase(std::string_view text, std::string_view part);

template <std::ranges::input_range Texts>
bool ContainsIgnoreCase(const Texts& texts, std::string_view text) {
    return std::ranges::any_of(texts, [=](std::string_view one) { return EqualsIgnoreCase(one, text); });
}

/// Without the blanks of any alphabet at both ends.
std::string Trim(std::string_view text);

/// The texts that are not among the excluded ones, which may be written with other capitals.
std::vector<std::string> Except(const std::vector<std::string>& texts, const std::vector<std::string>& excluded);

/// Turns the game's own "<sprite name=gem>" into emoji that other apps can show. Unknown ones disappear.
std::string ReplaceSpriteNameTagsToEmojiUnicode(std::string phrase);

/// The text in a colour of its own, always the same one.
std::string ContentBasedColorize(const std::string& text);

/// The form of a noun behind a number, where a language has one for 1 and 21, one for 2 to 4 and one for 5 and 11.
std::string_view GetNumeralDeclensionForm(int number, std::string_view one, std::string_view two,
                                          std::string_view five);
