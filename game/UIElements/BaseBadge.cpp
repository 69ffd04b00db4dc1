/*
 * Fades the group to the wanted state and sets the object's active flag to match once the fade is
 * over.
 */
#include "game/UIElements/BaseBadge.h"

#include "engine/Ui/Fade.h"

REGISTER_COMPONENT(BaseBadge)

void BaseBadge::OnCreate() {
    if (!_canvasGroup) _canvasGroup = &GetObject().GetOrAdd<CanvasGroup>();
    _canvasGroup->SetAlpha(0);
    Refresh();
}

void BaseBadge::SetBadgeActive(bool isActive) {
    CanvasGroup& group = *_canvasGroup;
    // An older fade must not finish later and set its own state.
    Tweens::KillOf(group);
    group.GetObject().SetActive(true);
    Fade(group, isActive ? whileActiveTargetAlpha : 0, animationDuration)->OnComplete([&group, isActive] {
        group.GetObject().SetActive(isActive);
    });
}
