/*
 * Places children line by line in cells of one size. `ColumnsAt` decides the columns for both
 * measuring and placing; a cell without a width shares out the room.
 */
#include "engine/Ui/Grid.h"

#include <algorithm>

REGISTER_COMPONENT(Grid)

int Grid::ColumnsAt(float width, std::size_t count) const {
    if (_columns > 0) return _columns;
    const int all = std::max(1, static_cast<int>(count));
    if (width < 0 || _cell.X <= 0) return all;
    // The last column needs no gap, so one is added to the width: at 320 with cells of 100 and
    // gaps of 10, 330 / 110 gives 3 columns.
    return std::clamp(static_cast<int>((width + _spacing.X + 0.01f) / (_cell.X + _spacing.X)), 1, all);
}

Wish Grid::WishFor(const std::vector<Object*>& children, float width) const {
    // Without this, zero lines would give a height of minus one gap.
    if (children.empty()) return {{0, 0}, {0, 0}};
    const int columns = ColumnsAt(width, children.size());
    // Rounds up: 7 children in 3 columns take 3 lines.
    const int lines = (static_cast<int>(children.size()) + columns - 1) / columns;
    const auto length = [](int cells, float cell, float gap) { return static_cast<float>(cells) * (cell + gap) - gap; };
    const Vec2 size{length(columns, _cell.X, _spacing.X), length(lines, _cell.Y, _spacing.Y)};
    return {{0, size.Y}, size, {_cell.X <= 0 ? 1.f : 0.f, 0}};
}

void Grid::PlaceAll(const std::vector<Object*>& children, const Box& room) {
    const int columns = ColumnsAt(room.Width(), children.size());
    const auto count = static_cast<float>(columns);
    Vec2 cell = _cell;
    if (cell.X <= 0) cell.X = (room.Width() - _spacing.X * (count - 1)) / count;
    const float used = count * (cell.X + _spacing.X) - _spacing.X;
    // The block is aligned as a whole, so a short last line starts below the first column.
    const float left = room.Min.X + std::max(0.f, room.Width() - used) * Align().Point.X;
    for (std::size_t i = 0; i < children.size(); ++i) {
        const auto column = static_cast<float>(i % columns);
        const auto line = static_cast<float>(i / columns);
        const Vec2 corner{left + column * (cell.X + _spacing.X), room.Max.Y - line * (cell.Y + _spacing.Y) - cell.Y};
        children[i]->Place().Fit(Box::At(corner, cell));
    }
}
