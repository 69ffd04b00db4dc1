#pragma once

#include "game/Managers/Localization/LocPair.h"

#include <string>
#include <string_view>
#include <vector>

/// The text of a key in the player's language:
///
///     Localize("new_version_content", {{"version", "1.2.0"}})
std::string Localize(std::string_view key, const std::vector<LocPair>& pairs = {});

/// The one of three texts that goes with a number, which stands in its "${num}".
std::string LocalizePlural(std::string_view key1, std::string_view key24, std::string_view keyN, int number);
