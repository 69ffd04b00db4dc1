#pragma once

#include "engine/Core/Json.h"

#include <functional>

/// What is left of a saved item without the values that its record can't read; null when that is nothing. A member that
/// is left out gets its default, so one bad value costs only itself.
Json ReadablePart(const Json& item, const std::function<bool(const Json& item)>& canBeRead);
