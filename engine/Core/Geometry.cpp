/*
 * Turns hexadecimal colour texts into parts from 0 to 1, and works out the turns, inverses and
 * bounding boxes of affine maps.
 */
#include "engine/Core/Geometry.h"

#include <charconv>
#include <numbers>

bool Color::Parse(std::string_view text, Color& color) {
    if (text.starts_with('#')) text.remove_prefix(1);
    if (text.size() != 6 && text.size() != 8) return false;
    std::uint32_t value = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value, 16);
    // `from_chars` stops quietly at the first character that is no digit, so "12345G" is only
    // caught by comparing the end.
    if (error != std::errc() || end != text.data() + text.size()) return false;
    // Six digits get an opaque alpha, so FF4F79 becomes FF4F79FF and the same four shifts fit both
    // lengths.
    if (text.size() == 6) value = value << 8 | 0xFF;
    const auto part = [value](int shift) { return static_cast<float>(value >> shift & 0xFF) / 255.f; };
    color = {part(24), part(16), part(8), part(0)};
    return true;
}

Affine Affine::Turn(float degrees) {
    const float angle = degrees * std::numbers::pi_v<float> / 180;
    const float c = std::cos(angle);
    const float s = std::sin(angle);
    return {c, s, -s, c, 0, 0};
}

Affine Affine::Inverse() const {
    const float determinant = A * D - B * C;
    if (std::abs(determinant) < 1e-12f) return {0, 0, 0, 0, 0, 0};
    const float a = D / determinant;
    const float b = -B / determinant;
    const float c = -C / determinant;
    const float d = A / determinant;
    // The move is undone after the inverse turn and scale: with scale 2 and X = 10, a is 0.5 and
    // the new X is -5.
    return {a, b, c, d, -(a * X + c * Y), -(b * X + d * Y)};
}

Box Affine::Around(const Box& box) const {
    // All four corners are needed, since after a turn any of them can be the outermost.
    const Vec2 corners[] = {*this * box.Min, *this * Vec2{box.Max.X, box.Min.Y}, *this * box.Max,
                            *this * Vec2{box.Min.X, box.Max.Y}};
    Box around{corners[0], corners[0]};
    for (const Vec2 p : corners) {
        around.Min = {std::min(around.Min.X, p.X), std::min(around.Min.Y, p.Y)};
        around.Max = {std::max(around.Max.X, p.X), std::max(around.Max.Y, p.Y)};
    }
    return around;
}
