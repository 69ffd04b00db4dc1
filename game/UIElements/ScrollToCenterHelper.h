#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/ScrollView.h"

class ScrollToCenterHelper {
public:
    /// Brings an element to the middle of the view, as far as the edges allow. The offset moves it on, up or to the
    /// right.
    static TweenRef ScrollToCenter(ScrollView& scrollRect, const Object& target, bool vertical, float targetOffset,
                                   double durationSeconds, Ease ease = {});
};
