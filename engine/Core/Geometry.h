#pragma once

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <string>
#include <string_view>

/// A point or a size. The canvas counts in its own units, x to the right, y upward.
struct Vec2 {
    float X = 0;
    float Y = 0;

    friend constexpr Vec2 operator+(Vec2 a, Vec2 b) { return {a.X + b.X, a.Y + b.Y}; }
    friend constexpr Vec2 operator-(Vec2 a, Vec2 b) { return {a.X - b.X, a.Y - b.Y}; }
    friend constexpr Vec2 operator*(Vec2 a, Vec2 b) { return {a.X * b.X, a.Y * b.Y}; }
    friend constexpr Vec2 operator*(Vec2 a, float f) { return {a.X * f, a.Y * f}; }
    friend constexpr Vec2 operator/(Vec2 a, float f) { return {a.X / f, a.Y / f}; }
    constexpr Vec2 operator-() const { return {-X, -Y}; }
    Vec2& operator+=(Vec2 b) { return *this = *this + b; }
    Vec2& operator-=(Vec2 b) { return *this = *this - b; }
    friend constexpr bool operator==(Vec2, Vec2) = default;

    float Length() const { return std::hypot(X, Y); }
};

/// Four numbers: the edges of something, or the values of a material.
struct Vec4 {
    float X = 0;
    float Y = 0;
    float Z = 0;
    float W = 0;

    friend constexpr bool operator==(Vec4, Vec4) = default;
};

/// A rectangle with upright edges.
struct Box {
    Vec2 Min;
    Vec2 Max;

    static constexpr Box At(Vec2 min, Vec2 size) { return {min, min + size}; }
    static constexpr Box Around(Vec2 centre, Vec2 size) { return {centre - size / 2, centre + size / 2}; }

    constexpr float Width() const { return Max.X - Min.X; }
    constexpr float Height() const { return Max.Y - Min.Y; }
    constexpr Vec2 Size() const { return Max - Min; }
    constexpr Vec2 Centre() const { return (Min + Max) / 2; }
    constexpr bool IsEmpty() const { return Max.X <= Min.X || Max.Y <= Min.Y; }
    constexpr bool Contains(Vec2 p) const { return p.X >= Min.X && p.X <= Max.X && p.Y >= Min.Y && p.Y <= Max.Y; }
    constexpr bool Contains(const Box& b) const { return Contains(b.Min) && Contains(b.Max); }
    constexpr bool Overlaps(const Box& b) const {
        return Min.X < b.Max.X && b.Min.X < Max.X && Min.Y < b.Max.Y && b.Min.Y < Max.Y;
    }
    constexpr Box Grown(float by) const { return {Min - Vec2{by, by}, Max + Vec2{by, by}}; }
    constexpr Box Cut(const Box& b) const {
        return {{std::max(Min.X, b.Min.X), std::max(Min.Y, b.Min.Y)},
                {std::min(Max.X, b.Max.X), std::min(Max.Y, b.Max.Y)}};
    }
    friend constexpr bool operator==(const Box&, const Box&) = default;
};

/// A colour with straight alpha, each part from 0 to 1.
struct Color {
    float R = 1;
    float G = 1;
    float B = 1;
    float A = 1;

    static const Color White;
    static const Color Clear;

    /// Reads "FF4F79", "#FF4F79" or "#FF4F7980". False when the text is no colour.
    static bool Parse(std::string_view text, Color& color);

    constexpr Color WithAlpha(float a) const { return {R, G, B, a}; }
    constexpr Color Faded(float by) const { return {R, G, B, A * by}; }
    friend constexpr Color operator*(Color a, Color b) { return {a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A}; }
    friend constexpr bool operator==(Color, Color) = default;
};

inline constexpr Color Color::White{1, 1, 1, 1};
inline constexpr Color Color::Clear{1, 1, 1, 0};

/// Moves, turns and scales: x' = A·x + C·y + X, y' = B·x + D·y + Y.
struct Affine {
    float A = 1, B = 0, C = 0, D = 1;
    float X = 0, Y = 0;

    static constexpr Affine Move(Vec2 by) { return {1, 0, 0, 1, by.X, by.Y}; }
    static constexpr Affine Scale(Vec2 by) { return {by.X, 0, 0, by.Y, 0, 0}; }
    /// Counter-clockwise, in degrees.
    static Affine Turn(float degrees);

    constexpr Vec2 operator*(Vec2 p) const { return {A * p.X + C * p.Y + X, B * p.X + D * p.Y + Y}; }
    /// First `inner`, then this one.
    constexpr Affine operator*(const Affine& inner) const {
        return {A * inner.A + C * inner.B, B * inner.A + D * inner.B,     A * inner.C + C * inner.D,
                B * inner.C + D * inner.D, A * inner.X + C * inner.Y + X, B * inner.X + D * inner.Y + Y};
    }
    /// Points of a flattened shape (scale 0) all go back to where its centre is.
    Affine Inverse() const;
    /// The upright rectangle around the moved one.
    Box Around(const Box& box) const;
    friend constexpr bool operator==(const Affine&, const Affine&) = default;
};

template <class T>
constexpr T Mix(T a, T b, float t) {
    return a + (b - a) * t;
}
constexpr Color Mix(Color a, Color b, float t) {
    return {Mix(a.R, b.R, t), Mix(a.G, b.G, t), Mix(a.B, b.B, t), Mix(a.A, b.A, t)};
}
constexpr float Clamp01(float x) {
    return x < 0 ? 0 : x > 1 ? 1 : x;
}
