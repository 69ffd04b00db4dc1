#include "game/UIElements/ScrollToCenterHelper.h"

TweenRef ScrollToCenterHelper::ScrollToCenter(ScrollView& scrollRect, const Object& target, bool vertical,
                                              float targetOffset, double durationSeconds, Ease ease) {
    const Placement& content = scrollRect.Content().Place();
    const Vec2 centre = content.WorldToLocal(target.Place().WorldBox().Centre()) - content.Local().Min;
    const Vec2 offset = vertical ? Vec2{0, targetOffset} : Vec2{targetOffset, 0};
    const Vec2 now = scrollRect.NormalizedPosition();
    const Vec2 there = scrollRect.PositionOf(centre - offset);
    return ScrollTo(scrollRect, vertical ? Vec2{now.X, there.Y} : Vec2{there.X, now.Y}, durationSeconds, ease);
}

TweenRef ScrollToCenterHelper::ScrollTo(ScrollView& scrollRect, Vec2 position, double durationSeconds, Ease ease) {
    Tweens::KillOf(scrollRect, true);
    scrollRect.Stop();
    if (durationSeconds <= 0) scrollRect.SetNormalizedPosition(position);
    TweenRef tween =
        Tweens::To<Vec2>([&scrollRect] { return scrollRect.NormalizedPosition(); },
                         [&scrollRect](Vec2 now) { scrollRect.SetNormalizedPosition(now); }, position, durationSeconds);
    tween->SetEase(ease)->SetTarget(scrollRect)->BindTo(scrollRect);
    return tween->OnStep([&scrollRect, moved = std::weak_ptr(tween)] {
        if (const TweenRef running = moved.lock(); running && scrollRect.IsDragging()) running->Kill();
    });
}
