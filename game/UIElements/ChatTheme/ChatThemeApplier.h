#pragma once

#include "engine/Scene/Object.h"
#include "game/Managers/ChatThemes/ChatThemeLocalManager.h"

/// The place where a theme is painted onto an element. With the general theme alone there is nothing to paint yet.
class ChatThemeApplier : public Component {
    COMPONENT(ChatThemeApplier, Component)

public:
    void Init(ChatThemeLocalManager& localManager);
    void Release();

private:
    Ref<ChatThemeLocalManager> _chatThemeManager;
};
