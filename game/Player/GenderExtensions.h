#pragma once

#include "game/Player/Gender.h"

#include <string>
#include <string_view>

struct GenderExtensions {
    /// In the player's language; nothing for None.
    static std::string Localize(Gender gender);
    /// "N", "F" or "M". None is no answer that analytics should hear of: it is logged, and gives nothing.
    static std::string_view GetAnalyticsValue(Gender gender);
};
