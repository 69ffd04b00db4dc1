/*
 * Draws all numbers through one replaceable function, so a replacement affects fractions too.
 */
#include "game/Utils/Dice.h"

#include "engine/Core/Error.h"

#include <random>
#include <utility>

static std::function<int(int count)> roll = [](int count) {
    static std::mt19937 generator(std::random_device{}());
    return std::uniform_int_distribution(0, count - 1)(generator);
};

int Dice::Below(int count) {
    // The distribution below needs a range that isn't empty.
    if (count < 1) throw Error("there is nothing to choose from");
    return roll(count);
}

float Dice::Fraction() {
    constexpr int steps = 1 << 24;  // the precision of a float
    // The extra step makes 1 possible: a roll of `steps` gives exactly 1.
    return static_cast<float>(Below(steps + 1)) / steps;
}

// Nested replacements must end in reverse order, since each restores the one before it.
Dice::Loaded::Loaded(std::function<int(int count)> next) : _before(std::exchange(roll, std::move(next))) {}

Dice::Loaded::~Loaded() {
    roll = std::move(_before);
}
