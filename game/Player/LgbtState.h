#pragma once

#include "engine/Core/Record.h"

/// Whether the player wants to meet LGBT characters; None until the question was answered.
enum class LgbtState { None = 0, Enabled = 1, Disabled = 2 };
DESCRIBE_ENUM(LgbtState, None, Enabled, Disabled)
