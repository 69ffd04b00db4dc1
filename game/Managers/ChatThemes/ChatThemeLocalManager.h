#pragma once

#include "engine/Core/Event.h"
#include "game/Assets/ChatThemes/ChatThemeConfig.h"

class ChatThemeManager;
struct ChatThemeManagerData;

/// The theme that one character's chat shows now. It differs from the saved one while the player previews others.
class ChatThemeLocalManager : public Referable {
public:
    ChatThemeLocalManager(ChatThemeManager& owner, const ChatThemesConfig& config, ChatThemeManagerData& data)
        : _chatThemeManager(owner), _config(config), _data(data) {}

    Event<const ChatThemeConfig&> OnThemeChanged;

    const ChatThemeConfig& GeneralTheme() const { return _config.GeneralTheme; }
    const std::vector<ChatThemeConfig>& Themes() const { return _config.Themes; }
    /// The general theme for an unknown id.
    const ChatThemeConfig& GetThemeById(const std::string& id) const;
    /// True for the general theme, for bought ones, and for all themes when the player has VIP.
    bool CheckIfThemeIsAvailable(const std::string& themeId) const;

    const ChatThemeConfig& GetCurrentTheme() const { return *_currentTheme; }
    bool CheckIfCurrentThemeIsAvailable() const { return CheckIfThemeIsAvailable(_currentTheme->Id); }
    /// The theme must be one of this manager's.
    void SetCurrentTheme(const ChatThemeConfig& theme);
    /// Returns to the theme that the player has chosen for this character. When that theme isn't available now, the
    /// general one is shown, but the choice stays saved.
    void SetSavedTheme(const std::string& characterId) { SetCurrentTheme(FindSavedTheme(characterId)); }
    /// Empty when no theme was ever chosen.
    std::string GetSavedThemeId(const std::string& characterId) const;

    /// True when the character has no theme of its own.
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
