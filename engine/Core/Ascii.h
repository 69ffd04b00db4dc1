#pragma once

#include <algorithm>
#include <charconv>
#include <optional>
#include <string>
#include <string_view>

/// For ids, codes and tags: only A to Z have a case here, whatever the phone's language. Not for texts that people
/// write.
namespace Ascii {

constexpr char ToLower(char letter) {
    return letter >= 'A' && letter <= 'Z' ? static_cast<char>(letter - 'A' + 'a') : letter;
}
constexpr char ToUpper(char letter) {
    return letter >= 'a' && letter <= 'z' ? static_cast<char>(letter - 'a' + 'A') : letter;
}

inline std::string ToLower(std::string_view text) {
    std::string lower(text);
    for (char& letter : lower)
        letter = ToLower(letter);
    return lower;
}
inline std::string ToUpper(std::string_view text) {
    std::string upper(text);
    for (char& letter : upper)
        letter = ToUpper(letter);
    return upper;
}

inline bool IsSameWithoutCase(std::string_view a, std::string_view b) {
    return std::equal(a.begin(), a.end(), b.begin(), b.end(), [](char x, char y) { return ToLower(x) == ToLower(y); });
}

/// The text as XML and HTML write it, also within an attribute.
inline std::string EscapeMarkup(std::string_view text) {
    std::string escaped;
    for (const char letter : text) {
        switch (letter) {
            case '&':
                escaped += "&amp;";
                break;
            case '<':
                escaped += "&lt;";
                break;
            case '>':
                escaped += "&gt;";
                break;
            case '"':
                escaped += "&quot;";
                break;
            default:
                escaped += letter;
        }
    }
    return escaped;
}

/// Empty unless the whole text is one number that fits the type. Blanks and a plus sign aren't allowed.
template <class Number>
std::optional<Number> ReadNumber(std::string_view text) {
    Number number{};
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    if (error != std::errc() || end != text.data() + text.size()) return std::nullopt;
    return number;
}

}  // namespace Ascii
