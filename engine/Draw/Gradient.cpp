/*
 * Gives a gradient's colour at a part of its way, and the part that belongs to a place in a box.
 */
#include "engine/Draw/Renderer.h"

Color Gradient::At(float part) const {
    if (Stops.empty()) return Color::White;
    // Stops must ascend. Parts outside their range get the first or last tint.
    for (std::size_t i = 1; i < Stops.size(); ++i) {
        const Stop& from = Stops[i - 1];
        const Stop& to = Stops[i];
        if (part > to.At) continue;
        return to.At > from.At ? Mix(from.Tint, to.Tint, Clamp01((part - from.At) / (to.At - from.At))) : to.Tint;
    }
    return Stops.back().Tint;
}

float Gradient::PartAt(Vec2 place, Vec2 size) const {
    const Vec2 towards = Affine::Turn(-Angle) * Vec2{0, 1};
    // The box's extent along the direction: with `towards` (0, 1) and size 100 by 40, y = 30 gives
    // 10 / 40 + 0.5 = 0.75.
    const float length = std::abs(size.X * towards.X) + std::abs(size.Y * towards.Y);
    if (length <= 0) return 0;
    const Vec2 fromMiddle = place - size / 2;
    return (fromMiddle.X * towards.X + fromMiddle.Y * towards.Y) / length + 0.5f;
}
