#pragma once

#include "engine/Core/Geometry.h"

#include <string_view>

/// Parses HTML colours: "#F00", "#F008", "#FF0000" or "#FF000080". Any other text gives the default.
Color ParseHtmlColor(std::string_view text, Color defaultColor);
