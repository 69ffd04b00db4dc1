/*
 * Compares floats with a tolerance that grows with the larger value: 1000000 and 1000000.5 count
 * as equal, 1 and 1.5 don't.
 */
#pragma once

#include "engine/Core/Geometry.h"

#include <algorithm>
#include <cmath>
#include <limits>

/// Equal except for rounding errors.
inline bool Approximately(float a, float b) {
    // Without this lower limit, 0 wouldn't equal 0, since the comparison is strict.
    constexpr float smallest = 8 * std::numeric_limits<float>::denorm_min();
    return std::abs(b - a) < std::max(1e-6f * std::max(std::abs(a), std::abs(b)), smallest);
}

inline bool Approximately(Vec2 a, Vec2 b) {
    return Approximately(a.X, b.X) && Approximately(a.Y, b.Y);
}
