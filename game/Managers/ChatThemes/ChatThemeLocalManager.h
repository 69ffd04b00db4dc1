#pragma once

#include "engine/Core/Event.h"
#include "game/Assets/ChatThemes/ChatThemeConfig.h"

class ChatThemeManager;
struct ChatThemeManagerData;

/// The theme in which one person's chat is shown now. While the player tries others on, that isn't the saved one.
class ChatThemeLocalManager : public Referable {
public:
    ChatThemeLocalManager(ChatThemeManager& owner, const ChatThemesConfig& config, ChatThemeManagerData& data)
        : _chatThemeManager(owner), _config(config), _data(data) {}

    Event<const ChatThemeConfig&> OnThemeChanged;

    const ChatThemeConfig& GeneralTheme() const { return _config.GeneralTheme; }
    const std::vector<ChatThemeConfig>& Themes() const { return _config.Themes; }
    /// The general one for an unknown id.
    const ChatThemeConfig& GetThemeById(const std::string& id) const;
    /// The general one, those that were bought, and all of them for a VIP.
    bool CheckIfThemeIsAvailable(const std::string& themeId) const;

    const ChatThemeConfig& GetCurrentTheme() const { return *_currentTheme; }
    bool CheckIfCurrentThemeIsAvailable() const { return CheckIfThemeIsAvailable(_currentTheme->Id); }
    /// One of this manager's own.
    void SetCurrentTheme(const ChatThemeConfig& theme);
    /// Back to the one that the player has chosen for this person. One that may not be used now gives way to the
    /// general one, but stays chosen.
    void SetSavedTheme(const std::string& characterId) { SetCurrentTheme(FindSavedTheme(characterId)); }
    /// Empty while nothing was ever chosen.
    std::string GetSavedThemeId(const std::string& characterId) const;

    /// She has no theme of her own.
    bool GetIsDefaultTheme(const std::string& characterId) const;
    bool CheckIfThemeChanged(const std::string& characterId) const;
    /// Whether `SelectCurrentTheme` would change anything.
    bool CheckIfChanged(const std::string& characterId, bool isDefault) const;
    void SelectCurrentTheme(const std::string& characterId, bool isDefault);

    bool CheckIfHasNewTheme() const;
    bool ThemeSelectorHasBeenViewed() const;
    void MarkThemeSelectorAsViewed();
    bool TutorialHasBeenViewed() const;
    void MarkTutorialAsViewed();

private:
    const ChatThemeConfig& FindSavedTheme(const std::string& characterId) const;

    ChatThemeManager& _chatThemeManager;
    const ChatThemesConfig& _config;
    ChatThemeManagerData& _data;
    const ChatThemeConfig* _currentTheme = &_config.GeneralTheme;
};
