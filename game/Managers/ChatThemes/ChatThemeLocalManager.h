#pragma once

#include "engine/Core/Event.h"

#include <string>

/// A look of the chat. There is only the general one so far, which is what the templates say.
struct ChatThemeConfig {
    std::string Id;
};

/// The theme in which one person's chat is shown now.
class ChatThemeLocalManager : public Referable {
public:
    Event<const ChatThemeConfig&> OnThemeChanged;

    const ChatThemeConfig& GetCurrentTheme() const { return _currentTheme; }
    /// Back to the one that the player has chosen for this person, and may still use.
    void SetSavedTheme(const std::string& /*characterId*/) { OnThemeChanged(_currentTheme); }

    /// With nothing to choose from, nothing is new and there is nothing to hint at.
    bool CheckIfHasNewTheme() const { return false; }
    bool ThemeSelectorHasBeenViewed() const { return false; }
    bool TutorialHasBeenViewed() const { return true; }
    void MarkTutorialAsViewed() {}

private:
    ChatThemeConfig _currentTheme;
};
