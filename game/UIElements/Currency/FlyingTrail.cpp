/*
 * Launches a burst of flyers towards a target that may move, then removes the trail. `Init` and
 * `SetupPath` must come before `Fly`, since they set the count, the spacing and the end point that
 * each launch reads. Flyer 0 starts at once and the others follow by timer. The arrival of flyer 0
 * calls the first-flyer hook, and that of the last one leads to `End`, after a delay if the parent
 * is visible.
 */
#include "game/UIElements/Currency/FlyingTrail.h"

#include "engine/Motion/Tween.h"
#include "engine/Scene/Template.h"
#include "engine/Ui/Canvas.h"
#include "game/Game.h"
#include "game/UI/UILayers.h"
#include "game/Utils/Dice.h"

#include <numbers>

REGISTER_COMPONENT(FlyingTrail)

/// The flyers shrink on the way to the size of the counter's icon.
static constexpr float ArrivalScale = 0.52f;
static constexpr float MostTilt = 24;

static Vec2 RandomPointInCircle(float radius) {
    // The square root spreads the points evenly over the area. A quarter of the circle's area lies
    // within half its radius, and a fraction of 0.25 gives exactly that half; without the root,
    // points would crowd at the centre.
    return Affine::Turn(360 * Dice::Fraction()) * Vec2{radius * std::sqrt(Dice::Fraction()), 0};
}

void FlyingTrail::Init(Object& parentObj, int itemsNum) {
    _parentObj = &parentObj;
    TotalObjectsNum = std::clamp(itemsNum, 0, MAX_ITEMS());
    // The last flyer starts before the first one arrives, because the gaps together stay below one
    // flight time. With seven flyers and a limit of 0.05, a flight of 0.28 s gives gaps of 0.04 s,
    // and one of 0.7 s gives 0.05 s. The lower bound of 1 prevents a division by zero.
    TimeBetweenFlyersSpawn =
        std::min(MAX_TIME_BETWEEN_ITEMS(), FLY_DURATION() / static_cast<float>(std::max(1, TotalObjectsNum)));
}

void FlyingTrail::SetupPath(Vec2 startPoint, Object& endPoint, float radius) {
    _startPoint = startPoint;
    _endPoint = &endPoint;
    _startPointRadius = radius;
}

void FlyingTrail::Fly() {
    const std::string flyerTemplate = FlyerTemplate();
    if (flyerTemplate.empty() || TotalObjectsNum == 0) {
        if (OnFirstFlyerDone) OnFirstFlyerDone();
        return End();
    }
    Launch(flyerTemplate, 0);
    // The template's name is captured by value, because the local string is gone when a delayed
    // launch runs.
    for (int number = 1; number < TotalObjectsNum; ++number)
        Tweens::After(static_cast<float>(number) * TimeBetweenFlyersSpawn, [this, flyerTemplate, number] {
            Launch(flyerTemplate, number);
        })->BindTo(*this);
}

void FlyingTrail::Launch(const std::string& flyerTemplate, int number) {
    Object& flyer = Template::Create(flyerTemplate, Game::UILayers()->Animation());
    _flyers.emplace_back(&flyer);
    const Vec2 start = _startPoint + RandomPointInCircle(_startPointRadius);
    // Gives either a small angle around 0, for a curve that bows outward on both axes, or one just
    // beyond -90, whose cosine near 0 makes the bow almost vertical.
    const auto degrees = static_cast<float>(Dice::Below(20) - 10 - 90 * Dice::Below(2));
    const Vec2 control = FindControlPoint(start, _endPoint->Place().WorldBox().Centre(), Canvas::Main()->ScreenSize(),
                                          degrees, 0.3f + 0.5f * Dice::Fraction());
    const float tilt = MostTilt * (2 * Dice::Fraction() - 1);
    // The target's centre is read again at each step, so the flight bends after a moving counter.
    // If the target is gone, the flyer stays where it is, but its tween still runs to the end and
    // calls `arrive`.
    const auto move = [&flyer, target = _endPoint, start, control, tilt](float t) {
        if (!target) return;
        const Vec2 end = target->Place().WorldBox().Centre();
        // A quadratic Bézier curve: at t = 0.5 the position is a quarter start, half control point
        // and a quarter end.
        flyer.Place().SetWorldPosition(Mix(Mix(start, control, t), Mix(control, end, t), t));
        flyer.Place().SetScale(Mix(1.f, ArrivalScale, t));
        flyer.Place().SetRotation(Mix(tilt, 0.f, t));
    };
    const auto arrive = [this, &flyer, number] {
        if (number == 0 && OnFirstFlyerDone) OnFirstFlyerDone();
        OnFlyerEnd(flyer);
        // Flights last equally long and start in order, so the highest number is the last to
        // arrive.
        if (number == TotalObjectsNum - 1) OnLastFlyerDone();
    };
    // Puts the flyer at its start before the hook sees it and before the tween's first step.
    move(0);
    if (OnFlyerStart) OnFlyerStart(flyer);
    Tweens::Value<float>(0, 1, FLY_DURATION(), move)
        ->SetEase(Ease::Curve::InOutQuad)
        ->BindTo(flyer)
        ->OnComplete(arrive);
}

// Goes from the flight's middle away from the screen's centre. On a 1000 by 2000 screen, a flight
// from (600, 900) to (800, 1100) has its middle at (700, 1000). With 0 degrees the way is (1, 0)
// and the right edge is 300 away, so a reach of 0.5 gives (850, 1000).
Vec2 FlyingTrail::FindControlPoint(Vec2 start, Vec2 end, Vec2 screenSize, float degrees, float reach) {
    const Vec2 middle = (start + end) / 2;
    const Vec2 outward = middle - screenSize / 2;
    // The flyer also turns about its vertical axis, which shortens the horizontal part of its direction.
    const Vec2 way =
        Vec2{outward.X * std::cos(degrees * std::numbers::pi_v<float> / 180), outward.Y} / outward.Length();
    const Vec2 room = Vec2{way.X > 0 ? screenSize.X : 0, way.Y > 0 ? screenSize.Y : 0} - middle;
    const Vec2 control = middle + way * (reach * std::min(std::abs(room.X / way.X), std::abs(room.Y / way.Y)));
    // A flight whose middle is the screen's centre has no outward direction, and the division by 0
    // yields NaN. The middle then serves as control point, which makes the path straight.
    return std::isfinite(control.X) && std::isfinite(control.Y) ? control : middle;
}

void FlyingTrail::OnFlyerEnd(Object& flyer) {
    AfterIfSeen(DISSAPEAR_TIME(), [gone = Ref(&flyer)] {
        if (gone) gone->Destroy();
    });
}

void FlyingTrail::OnLastFlyerDone() {
    AfterIfSeen(DELAY_AFTER_FLY_END(), [this] { End(); });
}

void FlyingTrail::AfterIfSeen(float seconds, std::function<void()> call) {
    // Nobody can see the closing effects when the parent is gone or inactive, so the next step
    // doesn't wait for them.
    if (!_parentObj || !_parentObj->IsActiveInScene()) return call();
    Tweens::After(seconds, std::move(call))->BindTo(*this);
}

void FlyingTrail::End() {
    GetObject().Destroy(*this);
    if (OnComplete) OnComplete();
    if (CleanAction) CleanAction();
}

void FlyingTrail::OnDestroy() {
    // Flyers that have already been destroyed leave empty references; the rest must go with the
    // trail, as they live in the animation layer and not below it.
    for (const auto& flyer : _flyers)
        if (flyer) flyer->Destroy();
}
