/*
 * Draws a ring segment whose length follows _amount, over an optional track. One Arc is set up
 * from the object's box, drawn for the track, then changed and drawn again for the filled part.
 * Without a gradient the renderer draws the arc itself; with one, DrawColoured builds a mesh that
 * takes its colours point by point.
 */
#include "engine/Ui/Ring.h"

#include "engine/Core/Clock.h"

#include <numbers>

REGISTER_COMPONENT(Ring)

void Ring::Draw(Renderer& renderer) {
    const Box box = Place().Local();
    const float size = std::min(box.Width(), box.Height());
    Arc arc{.Middle = box.Centre(), .Radius = size / 2, .Width = _thickness > 0 ? _thickness : size / 8};
    if (_track.A > 0) {
        arc.Tint = (_track * GetShade()).Faded(GetAlpha());
        renderer.Draw(arc);
    }
    arc.Tint = DrawnColor();
    arc.Sweep = 360 * Clamp01(_amount);
    // Derived from the clock, so no angle has to be stored: with 2 seconds a turn, second 5 is 2.5
    // turns and gives 180 degrees.
    if (_roundTime > 0) arc.From = static_cast<float>(std::fmod(Clock::SinceStart() / _roundTime, 1) * 360);
    if (arc.Sweep <= 0) return;
    _gradient ? DrawColoured(renderer, arc) : renderer.Draw(arc);
}

/// A strip of cross-sections, each with a soft edge on both sides. Its ends are half circles.
void Ring::DrawColoured(Renderer& renderer, const Arc& arc) const {
    constexpr float degree = std::numbers::pi_v<float> / 180;
    constexpr int capSteps = 8;
    const float half = arc.Width / 2;
    const float middle = arc.Radius - half;
    // Half a unit of density to each side of the border; the lower limit prevents a division by
    // zero.
    const float edge = 0.5f / std::max(renderer.Density(), 0.01f);
    const Vec2 size{2 * arc.Radius, 2 * arc.Radius};
    // A width of twice the radius or more leaves no middle line, and the caps divide by it.
    if (middle <= 0) return;

    static Mesh mesh;
    mesh.Clear();
    const auto addSection = [&](float angle, float halfWidth) {
        // Angle 0 points up, and growing angles turn clockwise.
        const Vec2 out{std::sin(angle), std::cos(angle)};
        const auto first = static_cast<std::uint32_t>(mesh.Vertices.size());
        const float radii[] = {middle - halfWidth - edge, middle - halfWidth + edge, middle + halfWidth - edge,
                               middle + halfWidth + edge};
        for (int i = 0; i < 4; ++i) {
            const Vec2 place = out * radii[i];
            const Color tint = _gradient->At(_gradient->PartAt(place + size / 2, size)) * arc.Tint;
            mesh.Vertices.push_back({arc.Middle + place, {0.5f, 0.5f}, tint.Faded(i == 0 || i == 3 ? 0 : 1), {}});
        }
        // The first section has nothing to join. Each later one is tied to the four vertices
        // before it by three quads, soft, solid and soft.
        if (first == 0) return;
        for (std::uint32_t i = first; i < first + 3; ++i)
            for (const std::uint32_t corner : {i - 4, i - 3, i + 1, i - 4, i + 1, i})
                mesh.Indices.push_back(corner);
    };
    // A full ring has no caps, as its ends meet.
    const bool isWhole = arc.Sweep >= 360;
    const float from = arc.From * degree;
    const float to = (arc.From + arc.Sweep) * degree;
    for (int i = 0; !isWhole && i < capSteps; ++i) {
        const float way = std::numbers::pi_v<float> / 2 * static_cast<float>(i) / capSteps;
        // Starts as a point, half the width before the end, and widens along a quarter circle.
        // Dividing by the middle radius turns that length into an angle.
        addSection(from - half / middle * std::cos(way), half * std::sin(way));
    }
    // About one section for every 4 degrees: a sweep of 90 gets 22 steps.
    const int steps = std::max(2, static_cast<int>(arc.Sweep / 4));
    for (int i = 0; i <= steps; ++i)
        addSection(Mix(from, to, static_cast<float>(i) / static_cast<float>(steps)), half);
    for (int i = capSteps - 1; !isWhole && i >= 0; --i) {
        const float way = std::numbers::pi_v<float> / 2 * static_cast<float>(i) / capSteps;
        addSection(to + half / middle * std::cos(way), half * std::sin(way));
    }
    renderer.Draw(mesh, nullptr);
}
