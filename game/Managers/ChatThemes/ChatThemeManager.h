#pragma once

#include "game/Managers/ChatThemes/ChatThemeLocalManager.h"

#include <map>

/// Hands out each person's theme to the screens that show her. There are no themes to choose from yet.
class ChatThemeManager : public Referable {
public:
    /// Every call is matched by one `Release`.
    ChatThemeLocalManager& Acquire(const std::string& characterId);
    void Release(const std::string& characterId);

private:
    struct Shared {
        Own<ChatThemeLocalManager> Manager = MakeOwn<ChatThemeLocalManager>();
        int Users = 0;
    };
    std::map<std::string, Shared> _localManagers;
};
