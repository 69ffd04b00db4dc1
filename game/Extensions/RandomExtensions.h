#pragma once

#include "game/Utils/Dice.h"

#include <ranges>
#include <utility>

/// All orders have the same probability.
template <std::ranges::random_access_range List>
void Shuffle(List& list) {
    for (int n = static_cast<int>(std::ranges::size(list)); n > 1; --n) {
        const int chosen = Dice::Below(n);
        if (chosen != n - 1) std::swap(list[n - 1], list[chosen]);
    }
}

/// A copy of a random element; null, zero or an empty record when the list is empty.
template <std::ranges::forward_range Range>
std::ranges::range_value_t<Range> GetRandomElement(const Range& range) {
    const auto count = std::ranges::distance(range);
    if (count == 0) return {};
    return *std::ranges::next(std::ranges::begin(range), Dice::Below(static_cast<int>(count)));
}
