#pragma once

#include "game/Managers/Localization/LocPair.h"

#include <string>
#include <string_view>
#include <vector>

/// The text of a key in the player's language:
///
///     Localize("new_version_content", {{"version", "1.2.0"}})
std::string Localize(std::string_view key, const std::vector<LocPair>& pairs = {});
