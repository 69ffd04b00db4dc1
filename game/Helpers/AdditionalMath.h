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

    /// Halves go to the even neighbour: 25 becomes 20, and 35 becomes 40.
    static int RoundToMultiplesOf(float value, int roundTo) {
        return static_cast<int>(std::nearbyint(value / static_cast<float>(roundTo))) * roundTo;
    }

    /// Where a value lies between two others; beyond them it goes on.
    static float InverseLerpUnclamped(float a, float b, float value) { return a == b ? 0 : (value - a) / (b - a); }
};
