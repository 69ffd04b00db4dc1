/*
 * Pairs a placeholder's name with the text that replaces it; numbers become text at once.
 */
#pragma once

#include <concepts>
#include <fmt/format.h>
#include <string>
#include <utility>

/// The value that replaces "${Key}" in a text.
struct LocPair {
    std::string Key;
    std::string Substitution;

    LocPair(std::string key, std::string substitution) : Key(std::move(key)), Substitution(std::move(substitution)) {}
    // Adds no digit grouping: 1200 gives "1200", and 0.5 gives "0.5".
    template <class Number>
        requires std::integral<Number> || std::floating_point<Number>
    LocPair(std::string key, Number number) : LocPair(std::move(key), fmt::format("{}", number)) {}
};
