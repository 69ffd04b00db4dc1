/*
 * Converts versions to and from dotted text, refusing the whole text when a number that it reads
 * is invalid.
 */
#include "game/Chat/InkSave/Version.h"

#include "engine/Core/Ascii.h"

#include <array>
#include <fmt/format.h>

static std::optional<std::int32_t> ParseNumber(std::string_view text) {
    constexpr std::string_view blanks = " \t\n\v\f\r";
    const std::size_t first = text.find_first_not_of(blanks);
    if (first == std::string_view::npos) return std::nullopt;
    text = text.substr(first, text.find_last_not_of(blanks) - first + 1);
    // Drops one plus sign, but leaves "+-5" whole so that it isn't passed on as "-5".
    if (text.starts_with('+') && !text.starts_with("+-")) text.remove_prefix(1);
    return Ascii::ReadNumber<std::int32_t>(text);
}

std::string Version::ToString() const {
    return fmt::format("{}.{}.{}", major, minor, patch);
}

std::optional<Version> Version::FromString(std::string_view version) {
    std::array<std::int32_t, 3> numbers{};
    for (std::int32_t& number : numbers) {
        const std::size_t dot = version.find('.');
        const auto parsed = ParseNumber(version.substr(0, dot));
        if (!parsed) return std::nullopt;
        number = *parsed;
        // Numbers that aren't given stay 0. "2.5" ends here in the second round, while "2." fails
        // there because an empty part follows the dot.
        if (dot == std::string_view::npos) break;
        version.remove_prefix(dot + 1);
    }
    return Version{numbers[0], numbers[1], numbers[2]};
}
