#pragma once

#include "engine/Scene/Object.h"

class CurrencyCounter;

/// The column in the upper right corner in which the global counters stand, those that can be seen without gaps.
/// Where the topmost screen has a counter that makes way for them, the column begins in its place.
class CountersLayout : public Component {
    COMPONENT(CountersLayout, Component, _spacing, _topPadding, _rightPadding)

public:
    void AddCounter(CurrencyCounter& counter);
    void UpdateLayout();

private:
    /// The upper right corner of the first one, from that of the canvas.
    Vec2 FindCorner() const;

    std::vector<Ref<CurrencyCounter>> _counters;
    float _spacing = 150;
    float _topPadding = 40;
    float _rightPadding = 40;
};
