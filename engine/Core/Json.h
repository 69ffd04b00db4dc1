#pragma once

#include "engine/Core/JsonLibrary.h"

#include <string_view>

/// A JSON value that keeps the order of its members and 64-bit numbers as they are.
using Json = nlohmann::ordered_json;

/// Throws an ordinary error that says where the text breaks off.
Json ParseJson(std::string_view text);
