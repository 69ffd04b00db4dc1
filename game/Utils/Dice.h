#pragma once

#include <functional>

/// Chance, for everything that may turn out differently each time.
namespace Dice {

/// From 0 up to the last number before `count`.
int Below(int count);
/// From 0 to 1, both included.
float Fraction();

/// As long as it lives, a test decides what falls: it is asked for a number below the count.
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
