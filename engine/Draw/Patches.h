#pragma once

#include "engine/Draw/Renderer.h"

/// Meshes for sprites that fill a place in other ways than by being stretched. Each adds to the mesh.
namespace Patches {

void AddStretched(Mesh& mesh, const Sprite& sprite, const Box& place, Color tint);

/// Keeps the sprite's border unstretched. In a place too small for it the border shrinks.
/// `borderScale` draws the border larger or smaller than its native size.
void AddSliced(Mesh& mesh, const Sprite& sprite, const Box& place, Color tint, float borderScale = 1,
               bool hasMiddle = true);

/// Repeats the sprite in its native size, from the lower left corner on.
void AddTiled(Mesh& mesh, const Sprite& sprite, const Box& place, Color tint);

enum class Fill {
    FromLeft,
    FromRight,
    FromBottom,
    FromTop,
    Clockwise,  ///< around the middle, from the top
    CounterClockwise,
};

/// Shows `amount` (0 to 1) of the stretched sprite.
void AddFilled(Mesh& mesh, const Sprite& sprite, const Box& place, Color tint, Fill fill, float amount);

}  // namespace Patches
