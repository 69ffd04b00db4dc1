#pragma once

#include "game/Player/Gender.h"

#include <string>
#include <string_view>

struct GenderExtensions {
    /// The name in the player's language; empty for None.
    static std::string Localize(Gender gender);
    /// "N", "F" or "M". For None it logs an error and returns an empty text.
    static std::string_view GetAnalyticsValue(Gender gender);
};
