/*
 * Resolves theme ids to configs and tracks the theme on show for one chat. Themes are compared by
 * address, because they all live in the one shared config, and the general theme stands in for
 * unknown or unavailable ones. Selections go through the owning manager, while the view counters
 * and viewed ids are written to the shared data here.
 */
#include "game/Managers/ChatThemes/ChatThemeLocalManager.h"

#include "game/Game.h"
#include "game/Managers/ChatThemes/ChatThemeManager.h"
#include "game/Managers/ChatThemes/ChatThemeManagerData.h"
#include "game/Purchases/BenefitsManager.h"

#include <algorithm>

const ChatThemeConfig& ChatThemeLocalManager::GetThemeById(const std::string& id) const {
    const auto found = std::ranges::find(Themes(), id, &ChatThemeConfig::Id);
    return found == Themes().end() ? GeneralTheme() : *found;
}

bool ChatThemeLocalManager::CheckIfThemeIsAvailable(const std::string& themeId) const {
    // An id that isn't in Themes() resolves to the general theme, so it counts as available even
    // without a purchase.
    return &GetThemeById(themeId) == &GeneralTheme() || Game::BenefitsManager()->IsAnyVip() ||
           _data.purchasedThemes.contains(themeId);
}

void ChatThemeLocalManager::SetCurrentTheme(const ChatThemeConfig& theme) {
    // The pointer is replaced before the event, so listeners already get the new theme from
    // GetCurrentTheme. Setting the same theme again raises nothing.
    if (std::exchange(_currentTheme, &theme) != &theme) OnThemeChanged(theme);
}

std::string ChatThemeLocalManager::GetSavedThemeId(const std::string& characterId) const {
    const auto own = _data.themeIdByCharacterId.find(characterId);
    return own == _data.themeIdByCharacterId.end() ? _data.defaultThemeId.value_or("") : own->second;
}

const ChatThemeConfig& ChatThemeLocalManager::FindSavedTheme(const std::string& characterId) const {
    const std::string id = GetSavedThemeId(characterId);
    return CheckIfThemeIsAvailable(id) ? GetThemeById(id) : GeneralTheme();
}

bool ChatThemeLocalManager::GetIsDefaultTheme(const std::string& characterId) const {
    return _chatThemeManager.GetIsDefaultTheme(characterId);
}

bool ChatThemeLocalManager::CheckIfThemeChanged(const std::string& characterId) const {
    // Compares with the theme that would be shown, so a saved but unavailable theme doesn't count
    // as a change while the general one is on show.
    return &FindSavedTheme(characterId) != _currentTheme;
}

bool ChatThemeLocalManager::CheckIfChanged(const std::string& characterId, bool isDefault) const {
    return CheckIfThemeChanged(characterId) || isDefault != GetIsDefaultTheme(characterId);
}

void ChatThemeLocalManager::SelectCurrentTheme(const std::string& characterId, bool isDefault) {
    _chatThemeManager.SelectCurrentTheme(characterId, *_currentTheme, isDefault);
}

bool ChatThemeLocalManager::CheckIfHasNewTheme() const {
    return std::ranges::any_of(Themes(), [&](const auto& theme) { return !_data.viewedThemes.contains(theme.Id); });
}

bool ChatThemeLocalManager::ThemeSelectorHasBeenViewed() const {
    return _data.themeSelectorViewsCounter > 0;
}

void ChatThemeLocalManager::MarkThemeSelectorAsViewed() {
    ++_data.themeSelectorViewsCounter;
    // Dropping the old ids first keeps themes that have left the config from piling up in the
    // save.
    _data.viewedThemes.clear();
    for (const ChatThemeConfig& theme : Themes())
        _data.viewedThemes.insert(theme.Id);
}

bool ChatThemeLocalManager::TutorialHasBeenViewed() const {
    return _data.tutorialViewsCounter > 0;
}

void ChatThemeLocalManager::MarkTutorialAsViewed() {
    ++_data.tutorialViewsCounter;
}
