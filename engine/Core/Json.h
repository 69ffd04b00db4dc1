#pragma once

#include <nlohmann/json.hpp>
#include <string_view>

/// A JSON value that keeps the order of its members and 64-bit numbers as they are.
using Json = nlohmann::ordered_json;

/// So many lists and objects may stand in each other. Whoever walks through a value needs stack for each of them.
inline constexpr int DeepestJson = 200;

/// Throws an ordinary error, and no other, that says where the text breaks off. A text that is nested too deeply, or
/// holds a number that no `double` can, is no JSON.
Json ParseJson(std::string_view text, int deepest = DeepestJson);
/// Whether `ParseJson` would take it. Much quicker, since nothing is built.
bool IsJson(std::string_view text, int deepest = DeepestJson);
