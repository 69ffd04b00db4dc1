#pragma once

#include "engine/Core/Record.h"

/// The two daily gifts.
enum class BonusType { Daily = 0, Night = 1 };
DESCRIBE_ENUM(BonusType, Daily, Night)
