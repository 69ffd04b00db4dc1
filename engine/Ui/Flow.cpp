/*
 * Breaks the children into lines and stacks these from the top. Measuring and placing both use
 * `Break`, so they agree on the lines when the width is the same.
 */
#include "engine/Ui/Flow.h"

#include <algorithm>

REGISTER_COMPONENT(Flow)

std::vector<Flow::Words> Flow::Break(const std::vector<Object*>& children, float width) const {
    std::vector<Words> lines;
    for (Object* child : children) {
        const Vec2 size = Layout::WishOf(*child, width).Preferred;
        // A negative width means no limit, and 0.01 allows for rounding. At width 300 with gaps of
        // 10, children of 140, 140 and 100 break before the third: 290 + 10 + 100 is too much. A
        // child wider than the room still gets a line.
        const bool isFull = !lines.empty() && width >= 0 && lines.back().Size.X + _spacing.X + size.X > width + 0.01f;
        if (lines.empty() || isFull) {
            lines.push_back({{{child, size}}, size});
            continue;
        }
        Words& line = lines.back();
        line.Pieces.push_back({child, size});
        line.Size = {line.Size.X + _spacing.X + size.X, std::max(line.Size.Y, size.Y)};
    }
    return lines;
}

Wish Flow::WishFor(const std::vector<Object*>& children, float width) const {
    Vec2 size;
    for (const Words& line : Break(children, width)) {
        if (size.Y > 0) size.Y += _spacing.Y;
        size = {std::max(size.X, line.Size.X), size.Y + line.Size.Y};
    }
    return {{0, size.Y}, size};
}

void Flow::PlaceAll(const std::vector<Object*>& children, const Box& room) {
    float top = room.Max.Y;
    for (const Words& line : Break(children, room.Width())) {
        // A line wider than the room starts at the left edge, whatever the alignment.
        float x = room.Min.X + std::max(0.f, room.Width() - line.Size.X) * Align().Point.X;
        for (const Piece& piece : line.Pieces) {
            const float y = top - line.Size.Y + (line.Size.Y - piece.Size.Y) * Align().Point.Y;
            piece.What->Place().Fit(Box::At({x, y}, {std::min(piece.Size.X, room.Width()), piece.Size.Y}));
            x += piece.Size.X + _spacing.X;
        }
        top -= line.Size.Y + _spacing.Y;
    }
}
