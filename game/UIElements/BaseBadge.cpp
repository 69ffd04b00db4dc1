#include "game/UIElements/BaseBadge.h"

#include "engine/Motion/Tween.h"

void BaseBadge::OnCreate() {
    if (!_canvasGroup) _canvasGroup = &GetObject().GetOrAdd<CanvasGroup>();
    _canvasGroup->SetAlpha(0);
    Refresh();
}

void BaseBadge::SetBadgeActive(bool isActive) {
    CanvasGroup& group = *_canvasGroup;
    Tweens::KillOf(group);
    group.GetObject().SetActive(true);
    Tweens::To<float>([&group] { return group.GetAlpha(); }, [&group](float alpha) { group.SetAlpha(alpha); },
                      isActive ? whileActiveTargetAlpha : 0, animationDuration)
        ->SetTarget(group)
        ->BindTo(group)
        ->OnComplete([&group, isActive] { group.GetObject().SetActive(isActive); });
}
