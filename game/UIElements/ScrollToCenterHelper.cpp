/*
 * Works out the normalized position at which the target's centre is in the middle of the view,
 * then tweens the view there along one axis.
 */
#include "game/UIElements/ScrollToCenterHelper.h"

TweenRef ScrollToCenterHelper::ScrollToCenter(ScrollView& scrollRect, const Object& target, bool vertical,
                                              float targetOffset, double durationSeconds, Ease ease) {
    // The tween below has this view as its target, so a new call finds and replaces one that is
    // still running.
    Tweens::KillOf(scrollRect, true);
    scrollRect.Stop();
    const Placement& content = scrollRect.Content().Place();
    const Vec2 centre = content.WorldToLocal(target.Place().WorldBox().Centre()) - content.Local().Min;
    // With an offset of 50, a centre at 300 is treated as 250, which leaves the element 50 above
    // the middle.
    Vec2 position = scrollRect.PositionOf(centre - (vertical ? Vec2{0, targetOffset} : Vec2{targetOffset, 0}));
    const Vec2 now = scrollRect.NormalizedPosition();
    (vertical ? position.X : position.Y) = vertical ? now.X : now.Y;
    return Tweens::To<Vec2>([&scrollRect] { return scrollRect.NormalizedPosition(); },
                            [&scrollRect](Vec2 place) { scrollRect.SetNormalizedPosition(place); }, position,
                            durationSeconds)
        ->SetEase(ease)
        ->SetTarget(scrollRect)
        ->BindTo(scrollRect);
}
