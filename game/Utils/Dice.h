#pragma once

#include <functional>

/// The random numbers of the game. Tests can replace them.
namespace Dice {

/// From 0 to `count` - 1.
int Below(int count);
/// From 0 to 1, both included.
float Fraction();

/// Replaces the random numbers while it exists. The function gets the count and returns a number below it.
class Loaded {
public:
    explicit Loaded(std::function<int(int count)> roll);
    ~Loaded();
    Loaded(const Loaded&) = delete;
    Loaded& operator=(const Loaded&) = delete;

private:
    std::function<int(int count)> _before;
};

}  // namespace Dice
