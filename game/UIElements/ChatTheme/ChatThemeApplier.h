#pragma once

#include "engine/Scene/Object.h"
#include "game/Managers/ChatThemes/ChatThemeLocalManager.h"

class ChatThemeApplierPart;

/// Paints a chat's theme, and again whenever it changes, through the parts that its template has on and below it.
///
///     <ChatSystemMessage ChatThemeApplier.enabled="true" SystemMessageBackgroundColorApplier.enabled="true" …>
class ChatThemeApplier : public Component {
    COMPONENT(ChatThemeApplier, Component)

public:
    /// Does nothing a second time, until it has been released.
    void Init(ChatThemeLocalManager& localManager);
    void Release();

    void UpdateTheme();
    /// One that is switched off catches up when it is switched on.
    void SetTheme(const ChatThemeConfig& theme);

protected:
    void OnCreate() override;
    void OnEnable() override { UpdateTheme(); }

private:
    std::vector<Ref<ChatThemeApplierPart>> _parts;
    Ref<ChatThemeLocalManager> _chatThemeManager;
    bool _initialized = false;
};
