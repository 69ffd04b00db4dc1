#pragma once

class ChatThemeLocalManager;

/// A view that follows the theme of its chat.
struct IChatThemeCustomizable {
    virtual ~IChatThemeCustomizable() = default;
    virtual void Init(ChatThemeLocalManager& chatThemeManager) = 0;
};
