#pragma once

#include "engine/Core/Record.h"

#include <map>
#include <optional>
#include <set>
#include <string>

/// The chat themes that the player has chosen, bought and seen.
struct ChatThemeManagerData {
    static constexpr const char* SaveName = "ChatThemeManagerData";

    std::optional<std::string> defaultThemeId;  ///< for all characters without a theme of their own
    std::map<std::string, std::string> themeIdByCharacterId;
    std::set<std::string> purchasedThemes;
    std::set<std::string> viewedThemes;
    int themeSelectorViewsCounter = 0;
    int tutorialViewsCounter = 0;
    RECORD(ChatThemeManagerData, defaultThemeId, themeIdByCharacterId, purchasedThemes, viewedThemes,
           themeSelectorViewsCounter, tutorialViewsCounter)
};
