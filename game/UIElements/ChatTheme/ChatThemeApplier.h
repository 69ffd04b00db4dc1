#pragma once

#include "engine/Scene/Object.h"
#include "game/Managers/ChatThemes/ChatThemeLocalManager.h"

class ChatThemeApplierPart;

/// Applies the theme of a chat, and every change of it, with the `ChatThemeApplierPart`s on and below its object.
///
///     <ChatSystemMessage ChatThemeApplier.enabled="true" SystemMessageBackgroundColorApplier.enabled="true" …>
class ChatThemeApplier : public Component {
    COMPONENT(ChatThemeApplier, Component)

public:
    /// A second call does nothing until the applier was released.
    void Init(ChatThemeLocalManager& localManager);
    void Release();

    void UpdateTheme();
    /// A disabled applier applies the theme when it is enabled.
    void SetTheme(const ChatThemeConfig& theme);

protected:
    void OnCreate() override;
    void OnEnable() override { UpdateTheme(); }

private:
    std::vector<Ref<ChatThemeApplierPart>> _parts;
    Ref<ChatThemeLocalManager> _chatThemeManager;
    bool _initialized = false;
};
