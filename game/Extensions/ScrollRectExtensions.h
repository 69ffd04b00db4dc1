#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/ScrollView.h"

/// Scrolls an item to the middle of the view, as far as the edges allow. Without an animation, use
/// `view.SetNormalizedPosition(view.PositionOf(item))`.
inline TweenRef SmoothFocusOnItem(ScrollView& view, const Object& item, double duration = 0.3) {
    return Tweens::To<Vec2>([&view] { return view.NormalizedPosition(); },
                            [&view](Vec2 position) { view.SetNormalizedPosition(position); }, view.PositionOf(item),
                            duration)
        ->BindTo(view)
        ->SetTarget(view);
}
