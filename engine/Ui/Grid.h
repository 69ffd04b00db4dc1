#pragma once

#include "engine/Ui/LayoutGroup.h"

/// Places its children in cells of one size, line after line from the upper left.
class Grid : public LayoutGroup {
    COMPONENT(Grid, LayoutGroup, _cell, _spacing, _columns)

public:
    /// A width of 0 divides the room among the columns.
    Vec2 Cell() const { return _cell; }
    void SetCell(Vec2 cell) { Change(_cell, cell); }
    Vec2 Spacing() const { return _spacing; }
    void SetSpacing(Vec2 spacing) { Change(_spacing, spacing); }

protected:
    Wish WishFor(const std::vector<Object*>& children, float width) const override;
    void PlaceAll(const std::vector<Object*>& children, const Box& room) override;

private:
    int ColumnsAt(float width, std::size_t count) const;

    Vec2 _cell{100, 100};
    Vec2 _spacing;
    int _columns = 0;  ///< 0: as many as fit
};
