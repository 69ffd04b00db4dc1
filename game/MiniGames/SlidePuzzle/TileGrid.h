#pragma once

#include "engine/Core/Geometry.h"

/// A place on the board: x from the left, y from the bottom.
struct TilePosition {
    int X = 0;
    int Y = 0;

    friend bool operator==(TilePosition, TilePosition) = default;
    /// Whether the other place is directly beside, above or below.
    bool IsNextTo(TilePosition other) const { return std::abs(X - other.X) + std::abs(Y - other.Y) == 1; }
};

/// Cuts a rectangle into equal tiles, and the picture that fills it into their parts.
struct TileGrid {
    Vec2 Area;
    int Columns = 1;
    int Rows = 1;
    float Spacing = 0;

    Vec2 TileSize() const {
        const Vec2 share{1 / static_cast<float>(Columns), 1 / static_cast<float>(Rows)};
        return (Area + Vec2{Spacing, Spacing}) * share - Vec2{Spacing, Spacing};
    }
    /// The centre of a tile, relative to the centre of the rectangle.
    Vec2 Middle(TilePosition tile) const {
        const Vec2 size = TileSize();
        const Vec2 before{static_cast<float>(tile.X), static_cast<float>(tile.Y)};
        return before * (size + Vec2{Spacing, Spacing}) + size / 2 - Area / 2;
    }
    /// The part of the picture on a tile: left, top, width and height, from 0 to 1.
    Vec4 PicturePart(TilePosition tile) const {
        const Vec2 size = TileSize();
        const Vec2 middle = Middle(tile);
        return {(middle.X - size.X / 2) / Area.X + 0.5f, 0.5f - (middle.Y + size.Y / 2) / Area.Y, size.X / Area.X,
                size.Y / Area.Y};
    }
};
