#pragma once

#include "engine/Core/Record.h"

/// Which characters the player wants to meet.
enum class Gender { None = 0, Everyone = 1, Female = 2, Male = 3 };
DESCRIBE_ENUM(Gender, None, Everyone, Female, Male)
