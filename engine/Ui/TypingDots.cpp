/*
 * Draws three dots that rise and fall one after another, placed anew from the clock at each draw,
 * so no state is kept between frames.
 */
#include "engine/Ui/TypingDots.h"

#include "engine/Core/Alarm.h"
#include "engine/Core/Clock.h"

#include <numbers>

REGISTER_COMPONENT(TypingDots)

namespace {

constexpr int Count = 3;
constexpr float Size = 20;
constexpr float Step = 32;
constexpr float Lift = 8;
constexpr double RoundTime = 0.9;
constexpr double Delay = 0.12;
constexpr double LiftTime = 0.45;

}  // namespace

void TypingDots::Draw(Renderer& renderer) {
    Alarm::StayAwake();
    const Box box = Place().Local();
    const Vec2 first = box.Centre() - Vec2{Step * (Count - 1) / 2, 0};
    for (int i = 0; i < Count; ++i) {
        // `RoundTime` is added to keep the dividend positive: at time 0 the third dot gets 0.9 -
        // 0.24 = 0.66, which is past `LiftTime`, and rests.
        const double since = std::fmod(Clock::SinceStart() + RoundTime - i * Delay, RoundTime);
        const auto up = static_cast<float>(since < LiftTime ? std::sin(since / LiftTime * std::numbers::pi) : 0);
        const Box dot = Box::Around(first + Vec2{Step * static_cast<float>(i), Lift * up}, {Size, Size});
        constexpr float round = Size / 2;
        renderer.Draw(
            Shape{.Place = dot, .Radii = {round, round, round, round}, .Fill = Mix(_color, _lifted, up) * GetShade()});
    }
}

// The width is 32 * 2 + 20 = 84. The lift isn't included, so a rising dot leaves the wished
// height.
Wish TypingDots::GetWish(float) const {
    const Vec2 size{Step * (Count - 1) + Size, Size};
    return {size, size};
}
