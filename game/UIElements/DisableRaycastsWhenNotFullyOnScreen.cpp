/*
 * Measures at each update which share of the target's area is inside the main canvas.
 */
#include "game/UIElements/DisableRaycastsWhenNotFullyOnScreen.h"

#include "engine/Ui/Canvas.h"

REGISTER_COMPONENT(DisableRaycastsWhenNotFullyOnScreen)

void DisableRaycastsWhenNotFullyOnScreen::OnUpdate() {
    if (!_canvasGroup) _canvasGroup = &GetObject().GetOrAdd<CanvasGroup>();
    _canvasGroup->SetCatchesTouches(VisiblePart() >= _minAreaOnScreenToEnableRaycasts);
}

float DisableRaycastsWhenNotFullyOnScreen::VisiblePart() const {
    const Box target = (_targetRectTransform ? *_targetRectTransform : GetObject()).Place().WorldBox();
    const Box visible = target.Cut(Canvas::Main()->Place().WorldBox());
    // Leaves before the division when nothing is visible. Half the width at full height gives 0.5,
    // which is below the default 0.8.
    if (visible.IsEmpty()) return 0;
    return visible.Width() / target.Width() * (visible.Height() / target.Height());
}
