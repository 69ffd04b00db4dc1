#pragma once

#include "engine/Core/ClassInfo.h"

/// One of nine points of a rectangle. Templates name it: topLeft, top, topRight, left, centre …
struct Anchor {
    Vec2 Point{0.5f, 0.5f};

    friend bool operator==(const Anchor&, const Anchor&) = default;
};

template <>
struct FieldForm<Anchor> {
    static void Read(std::string_view text, Anchor& value, FieldContext&);
};
