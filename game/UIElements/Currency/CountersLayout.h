#pragma once

#include "engine/Scene/Object.h"

class CurrencyCounter;

/// The column in the upper right corner in which the global counters stand, those that can be seen without gaps.
/// Where the topmost screen has counters up there that make way for them, the column begins in the place of the one
/// nearest to that corner.
class CountersLayout : public Component {
    COMPONENT(CountersLayout, Component, _spacing, _topPadding, _rightPadding)

public:
    void AddCounter(CurrencyCounter& counter);
    void UpdateLayout();

private:
    /// Where the first one begins, from the canvas's own corner.
    Vec2 FindCorner() const;

    std::vector<Ref<CurrencyCounter>> _counters;
    float _spacing = 150;
    float _topPadding = 40;
    float _rightPadding = 40;
    float _lowestCorner = 500;  ///< further down, the column would leave the screen
};
