/*
 * Draws the picture under a rotation computed from the clock, so no angle has to be stored or
 * updated between frames.
 */
#include "game/UIElements/Animations/TurningImage.h"

#include "engine/Core/Alarm.h"
#include "engine/Core/Clock.h"
#include "game/Helpers/AdditionalMath.h"

#include <algorithm>

REGISTER_COMPONENT(TurningImage)

void TurningImage::Draw(Renderer& renderer) {
    Alarm::StayAwake();
    renderer.Push(Affine::Turn(static_cast<float>(AdditionalMath::Cycle(-Clock::Awake() * _speed, 360.))));
    Super::Draw(renderer);
    renderer.Pop();
}

Box TurningImage::Painted() const {
    const Box box = Place().Local();
    // The farthest corner sets the size: a box from -30, -40 to 30, 40 reaches 50, so it needs 100
    // by 100.
    const Vec2 farthest{std::max(-box.Min.X, box.Max.X), std::max(-box.Min.Y, box.Max.Y)};
    return Box::Around({}, Vec2{2, 2} * farthest.Length());
}
