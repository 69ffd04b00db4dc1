/*
 * Gives pooled views their theme link and their entrance animation. SpringIn leaves the object a
 * CanvasGroup, and StandStill takes that group as the sign that there may be something to stop, so
 * OnRelease can call it on a view that was never animated.
 */
#include "game/Chat/ChatObjects/ChatPooledView.h"

#include "engine/Scene/Style.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Fade.h"
#include "game/UIElements/ChatTheme/ChatThemeApplier.h"

REGISTER_COMPONENT(ChatPooledView)

void ChatPooledView::Init(ChatThemeLocalManager& chatThemeManager) {
    if (auto* applier = Get<ChatThemeApplier>()) applier->Init(chatThemeManager);
}

void ChatPooledView::OnRelease() {
    StandStill(GetObject());
    if (auto* applier = Get<ChatThemeApplier>()) applier->Release();
}

void ChatPooledView::SpringIn(Object& object, float fromScale) {
    // Tweens from an earlier entrance would otherwise pull against the new ones.
    StandStill(object);
    auto& group = object.GetOrAdd<CanvasGroup>();
    group.SetAlpha(0);
    object.Place().SetScale(fromScale);
    Fade(group, 1, Style::FindNumber("FadeTime"));
    Tweens::Scale(object, 1, Style::FindNumber("BubbleTime"))->SetEase(Ease::Spring);
}

void ChatPooledView::StandStill(Object& object) {
    // Only views that have been animated have a group.
    auto* group = object.Get<CanvasGroup>();
    if (!group) return;
    Tweens::KillOf(object);
    Tweens::KillOf(*group);
    group->SetAlpha(1);
    object.Place().SetScale(1);
}
