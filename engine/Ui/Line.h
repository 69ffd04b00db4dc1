#pragma once

#include "engine/Ui/LayoutGroup.h"

/// Places its children in a line. Each has the length it needs; remaining room goes to the flexible ones, and when
/// there is too little, those that can shrink do so. Across the line each has the size it needs, or fills the line if
/// it has no wish.
class Line : public LayoutGroup {
    COMPONENT(Line, LayoutGroup, _spacing, _expands, _fills, _isReversed)

public:
    float Spacing() const { return _spacing; }
    void SetSpacing(float spacing) { Change(_spacing, spacing); }

protected:
    /// How a length is divided among the children.
    std::vector<float> Share(const std::vector<Wish>& wishes, float Vec2::* along, float length) const;
    float Gaps(std::size_t count) const { return count > 1 ? _spacing * static_cast<float>(count - 1) : 0; }
    /// The size of a child across the line.
    float Across(const Wish& wish, float Vec2::* across, float length) const;

    float _spacing = 0;
    bool _expands = false;  ///< the remaining room is divided among all, as if all were flexible
    bool _fills = false;    ///< all children fill the line across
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
