#pragma once

#include <nlohmann/json.hpp>
#include <string_view>

/// A JSON value that keeps the order of its members and 64-bit numbers as they are.
using Json = nlohmann::ordered_json;

/// The deepest nesting of lists and objects that is read: code that walks through a value needs stack for each level.
inline constexpr int DeepestJson = 200;

/// Throws only `Error`, which says where the text is wrong. A text that is nested too deeply, or holds a number that
/// doesn't fit a `double`, counts as wrong.
Json ParseJson(std::string_view text, int deepest = DeepestJson);
/// Whether `ParseJson` would take it. Much quicker, since nothing is built.
bool IsJson(std::string_view text, int deepest = DeepestJson);
