#pragma once

#include "engine/Scene/Object.h"

class CurrencyCounter;

/// The column of global counters in the upper right corner; hidden counters leave no gap. When the top screen has
/// counters of its own in that corner that hide for the global ones, the column starts at the position of the one
/// nearest to the corner.
class CountersLayout : public Component {
    COMPONENT(CountersLayout, Component, _spacing, _topPadding, _rightPadding)

public:
    void AddCounter(CurrencyCounter& counter);
    void UpdateLayout();

private:
    /// The position of the first counter, relative to the corner of the canvas.
    Vec2 FindCorner() const;

    std::vector<Ref<CurrencyCounter>> _counters;
    float _spacing = 150;
    float _topPadding = 40;
    float _rightPadding = 40;
    float _lowestCorner = 500;  ///< counters further down are ignored
};
