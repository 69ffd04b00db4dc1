/*
 * Turns the short notation into the long one by doubling its digits, so "#F08" is parsed as
 * "FF0088", without the "#".
 */
#include "game/Extensions/ColorExtension.h"

#include <string>

Color ParseHtmlColor(std::string_view text, Color defaultColor) {
    if (!text.starts_with('#')) return defaultColor;
    std::string digits(text.substr(1));
    if (digits.size() == 3 || digits.size() == 4) {
        digits.clear();
        for (const char digit : text.substr(1))
            digits.append(2, digit);
    }
    Color color;
    return Color::Parse(digits, color) ? color : defaultColor;
}
