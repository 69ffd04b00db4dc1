#include "game/Managers/ChatThemes/ChatThemeManager.h"

ChatThemeLocalManager& ChatThemeManager::Acquire(const std::string& characterId) {
    Shared& shared = _localManagers[characterId];
    ++shared.Users;
    return *shared.Manager;
}

void ChatThemeManager::Release(const std::string& characterId) {
    const auto found = _localManagers.find(characterId);
    if (found != _localManagers.end() && --found->second.Users == 0) _localManagers.erase(found);
}
