/*
 * Scrolls a view to the first or last active child of its content at a click, and can fade its own
 * object in and out. It listens to the button between `OnEnable` and `OnDisable`, which also write
 * the flag that `SetActive` compares with.
 */
#include "game/UIElements/ButtonScrollTo.h"

#include "engine/Ui/Fade.h"
#include "game/Extensions/ScrollRectExtensions.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(ButtonScrollTo)

void ButtonScrollTo::OnCreate() {
    if (!_handledButton) _handledButton = Get<Button>();
}

void ButtonScrollTo::OnEnable() {
    _isActive = true;
    if (_handledButton) _handledButton->OnClick.Add(this, &ButtonScrollTo::Scroll);
}

void ButtonScrollTo::OnDisable() {
    _isActive = false;
    if (_handledButton) _handledButton->OnClick.Remove(this, &ButtonScrollTo::Scroll);
}

void ButtonScrollTo::SetActive(bool value, double transitionDuration) {
    if (value == _isActive) return;
    CanvasGroup& group = GetObject().GetOrAdd<CanvasGroup>();
    Tweens::KillOf(group);
    if (value) {
        if (!GetObject().IsActive()) group.SetAlpha(0);
        GetObject().SetActive(true);  // an inactive object can't fade in
    }
    // When fading out, the flag changes now but the object stays active until the fade ends, so a
    // repeated call returns early.
    _isActive = value;
    Fade(group, value ? 1 : 0, transitionDuration)->OnComplete([this] { GetObject().SetActive(_isActive); });
}

void ButtonScrollTo::Scroll() {
    if (!TargetScrollRect) {
        Tirvo::LogError("Scroll is unable without scroll rect component!", LogChannel);
        return;
    }
    ScrollView& view = *TargetScrollRect;
    const Object& content = TargetContentInScroll ? *TargetContentInScroll : view.Content();
    if (content.ChildCount() <= 1) return;

    const Object* target = &content.Child(0);
    // `ToStart` breaks at the first active child; otherwise the loop runs on and keeps the last.
    // If none is active, the first child remains the target.
    for (const auto& child : content.Children()) {
        if (!child->IsActive()) continue;
        target = child.Get();
        if (_scrollTo == TypeofScrollTo::ToStart) break;
    }
    // Movement left from an earlier scroll would compete with the new target.
    view.Stop();
    if (_smoothScroll) {
        SmoothFocusOnItem(view, *target, ScrollDuration);
    } else {
        view.SetNormalizedPosition(view.PositionOf(*target));
    }
}
