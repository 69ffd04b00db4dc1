#pragma once

#include "engine/Ui/LayoutGroup.h"

/// Children in a line. Along it each has the length it wants; what is left goes to the flexible ones, and when there is
/// too little, those shrink that can. Across it each has the size it wants, or fills the line when it says nothing.
class Line : public LayoutGroup {
    COMPONENT(Line, LayoutGroup, _spacing, _expands, _fills, _isReversed)

public:
    float Spacing() const { return _spacing; }
    void SetSpacing(float spacing) { Change(_spacing, spacing); }

protected:
    /// The shares of a length: what each child gets of it.
    std::vector<float> Share(const std::vector<Wish>& wishes, float Vec2::* along, float length) const;
    float Gaps(std::size_t count) const { return count > 1 ? _spacing * static_cast<float>(count - 1) : 0; }
    /// What a child gets across the line.
    float Across(const Wish& wish, float Vec2::* across, float length) const;

    float _spacing = 0;
    bool _expands = false;  ///< what is left is shared out among all, as if all were flexible
    bool _fills = false;    ///< everybody fills the line across
    bool _isReversed = false;
};

/// From left to right.
class Row : public Line {
    COMPONENT(Row, Line)

protected:
    Wish WishFor(const std::vector<Object*>& children, float width) const override;
    void PlaceAll(const std::vector<Object*>& children, const Box& room) override;
};

/// From top to bottom.
class Column : public Line {
    COMPONENT(Column, Line)

protected:
    Wish WishFor(const std::vector<Object*>& children, float width) const override;
    void PlaceAll(const std::vector<Object*>& children, const Box& room) override;
};
