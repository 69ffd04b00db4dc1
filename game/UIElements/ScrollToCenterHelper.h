#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/ScrollView.h"

/// Brings scroll views slowly to a place. A finger that takes hold of the view ends that.
class ScrollToCenterHelper {
public:
    /// Until the target stands in the middle, as far as the edges allow. The offset moves it on, up or to the right.
    static TweenRef ScrollToCenter(ScrollView& scrollRect, const Object& target, bool vertical, float targetOffset,
                                   double durationSeconds, Ease ease = {});
    /// To a normalized position: `ScrollTo(view, view.PositionOf(item))`.
    static TweenRef ScrollTo(ScrollView& scrollRect, Vec2 position, double durationSeconds = 0.3, Ease ease = {});
};
