/*
 * Collects its parts at creation, then from Init on listens to the theme manager and hands each
 * theme to those parts. A theme that arrives while the object is inactive is dropped, and OnEnable
 * fetches the current one instead.
 */
#include "game/UIElements/ChatTheme/ChatThemeApplier.h"

#include "game/UIElements/ChatTheme/ChatThemeApplierParts/ChatThemeApplierPart.h"

REGISTER_COMPONENT(ChatThemeApplier)

void ChatThemeApplier::OnCreate() {
    // With nested appliers, a part belongs to the nearest one above it, so no two appliers paint
    // the same part.
    for (ChatThemeApplierPart* part : GetObject().FindAllBelow<ChatThemeApplierPart>())
        if (part->FindAbove<ChatThemeApplier>() == this) _parts.push_back(part);
}

void ChatThemeApplier::Init(ChatThemeLocalManager& localManager) {
    if (std::exchange(_initialized, true)) return;
    _chatThemeManager = &localManager;
    localManager.OnThemeChanged.Add(this, &ChatThemeApplier::SetTheme);
    UpdateTheme();
}

void ChatThemeApplier::Release() {
    if (std::exchange(_initialized, false) && _chatThemeManager) _chatThemeManager->OnThemeChanged.RemoveAllOf(this);
}

void ChatThemeApplier::UpdateTheme() {
    if (_chatThemeManager) SetTheme(_chatThemeManager->GetCurrentTheme());
}

void ChatThemeApplier::SetTheme(const ChatThemeConfig& theme) {
    if (!GetObject().IsActive()) return;
    for (const Ref<ChatThemeApplierPart>& part : _parts)
        if (part) part->Apply(theme);
}
