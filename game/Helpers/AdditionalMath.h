#pragma once

#include <cmath>
#include <concepts>

class AdditionalMath {
public:
    /// Wraps a value into [0, size).
    template <std::integral T>
    static T Cycle(T value, T size) {
        return (value % size + size) % size;
    }
    template <std::floating_point T>
    static T Cycle(T value, T size) {
        return std::fmod(std::fmod(value, size) + size, size);
    }

    /// Halves are rounded to the even neighbour: 25 becomes 20, and 35 becomes 40.
    static int RoundToMultiplesOf(float value, int roundTo) {
        return static_cast<int>(std::nearbyint(value / static_cast<float>(roundTo))) * roundTo;
    }

    /// The position of a value between two others, as a part; outside of them it is below 0 or above 1.
    static float InverseLerpUnclamped(float a, float b, float value) { return a == b ? 0 : (value - a) / (b - a); }
};
