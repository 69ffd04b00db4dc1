#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/ScrollView.h"

class ScrollToCenterHelper {
public:
    /// Scrolls an element to the middle of the view, as far as the ends of the list allow. The offset moves it further
    /// up or to the right.
    static TweenRef ScrollToCenter(ScrollView& scrollRect, const Object& target, bool vertical, float targetOffset,
                                   double durationSeconds, Ease ease = {});
};
