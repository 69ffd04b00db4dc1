#pragma once

#include <nlohmann/json.hpp>

/// A JSON value that keeps the order of its members and 64-bit numbers as they are.
using Json = nlohmann::ordered_json;
