#pragma once

#include "game/Managers/ChatThemes/ChatThemeLocalManager.h"

#include <map>

class GameBalance;
class Storage;
class StoryScreen;
struct ChatThemesRemoteConfig;

/// Keeps the looks of the chat, what they cost and which the player has chosen, and hands out each person's theme to
/// the screens that show her.
class ChatThemeManager : public Referable {
public:
    ChatThemeManager(Storage& storage, GameBalance& gameBalance);

    Event<const ChatThemeConfig&> OnDefaultThemeChanged;
    /// With its id.
    Event<const std::string&> OnThemePurchased;

    /// Every call is matched by one `Release`; with the last one, what was only tried on is forgotten.
    ChatThemeLocalManager& Acquire(const std::string& characterId);
    void Release(const std::string& characterId);

    int GetPriceForTheme(const ChatThemeConfig& theme) const;
    /// Buys the one that is being tried on, without choosing it. With too few gems the store offers more.
    void PurchaseCurrentTheme(ChatThemeLocalManager& localManager, StoryScreen& chatScreen);
    /// For her alone, or for everybody who has none of her own, and her.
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
