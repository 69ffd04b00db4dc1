#pragma once

#include "game/Managers/ChatThemes/ChatThemeLocalManager.h"

#include <map>

class GameBalance;
class Storage;
class StoryScreen;
struct ChatThemesRemoteConfig;

/// Manages the chat themes: their prices, the player's choices, and the current theme of each character for the screens
/// that show it.
class ChatThemeManager : public Referable {
public:
    ChatThemeManager(Storage& storage, GameBalance& gameBalance);

    Event<const ChatThemeConfig&> OnDefaultThemeChanged;
    /// Raised with the theme's id.
    Event<const std::string&> OnThemePurchased;

    /// Every call needs one `Release`. The last one ends the preview of a theme.
    ChatThemeLocalManager& Acquire(const std::string& characterId);
    void Release(const std::string& characterId);

    int GetPriceForTheme(const ChatThemeConfig& theme) const;
    /// Buys the previewed theme without selecting it. With too few gems, the mini store opens.
    void PurchaseCurrentTheme(ChatThemeLocalManager& localManager, StoryScreen& chatScreen);
    /// Selects the theme for this character, or as the default for all characters without a theme of their own.
    void SelectCurrentTheme(const std::string& characterId, const ChatThemeConfig& theme, bool isDefault);
    bool GetIsDefaultTheme(const std::string& characterId) const;

private:
    struct Shared {
        Own<ChatThemeLocalManager> Manager;
        int Users = 0;
    };

    void ApplySort();

    Storage& _storage;
    std::shared_ptr<ChatThemeManagerData> _data;
    ChatThemesConfig _config;
    const ChatThemesRemoteConfig& _remoteConfig;
    std::map<std::string, Shared> _instances;
};
