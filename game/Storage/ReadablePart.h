#pragma once

#include "engine/Core/Json.h"

#include <functional>

/// A saved item without the values that its record can't read; null when nothing is left. A removed member gets its
/// default, so that the rest of the item is kept.
Json ReadablePart(const Json& item, const std::function<bool(const Json& item)>& canBeRead);
