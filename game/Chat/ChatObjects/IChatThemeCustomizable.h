#pragma once

class ChatThemeLocalManager;

/// A view that wears the theme of its chat.
struct IChatThemeCustomizable {
    virtual ~IChatThemeCustomizable() = default;
    virtual void Init(ChatThemeLocalManager& chatThemeManager) = 0;
};
