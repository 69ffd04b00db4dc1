#pragma once

#include <algorithm>
#include <ranges>
#include <string>
#include <string_view>
#include <vector>

/// Ignores case in every alphabet, whatever the device's language is.
bool EqualsIgnoreCase(std::string_view a, std::string_view b);

bool HasPartIgnoreCase(std::string_view text, std::string_view part);

template <std::ranges::input_range Texts>
bool ContainsIgnoreCase(const Texts& texts, std::string_view text) {
    return std::ranges::any_of(texts, [=](std::string_view one) { return EqualsIgnoreCase(one, text); });
}

/// Removes white space of all alphabets at both ends.
std::string Trim(std::string_view text);

/// The texts that aren't in `excluded`. Ignores case.
std::vector<std::string> Except(const std::vector<std::string>& texts, const std::vector<std::string>& excluded);

/// Replaces the game's own "<sprite name=gem>" with emoji that other apps can show. Unknown names are removed.
std::string ReplaceSpriteNameTagsToEmojiUnicode(std::string phrase);

/// Gives the text a colour that depends only on its content.
std::string ContentBasedColorize(const std::string& text);

/// The form of a noun after a number, for languages with one form for 1 and 21, one for 2 to 4 and one for 5 and 11.
std::string_view GetNumeralDeclensionForm(int number, std::string_view one, std::string_view two,
                                          std::string_view five);
