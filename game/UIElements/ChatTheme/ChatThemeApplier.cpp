#include "game/UIElements/ChatTheme/ChatThemeApplier.h"

REGISTER_COMPONENT(ChatThemeApplier)

void ChatThemeApplier::Init(ChatThemeLocalManager& localManager) {
    _chatThemeManager = &localManager;
}

void ChatThemeApplier::Release() {
    _chatThemeManager = nullptr;
}
