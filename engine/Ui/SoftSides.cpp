/*
 * Draws two strips along the left and right edges of its box, which blend from a vertical gradient
 * at the outer edge to nothing further in. It draws only if there is a gradient and the main
 * canvas has sides.
 */
#include "engine/Ui/SoftSides.h"

#include "engine/Ui/Canvas.h"

REGISTER_COMPONENT(SoftSides)

// The curve of the fade, and the colours from top to bottom, are drawn as small steps.
static constexpr int Columns = 6;
static constexpr int Rows = 25;

void SoftSides::Draw(Renderer& renderer) {
    const Canvas* canvas = Canvas::Main();
    if (!_gradient || !canvas || !canvas->HasSides()) return;
    const Box box = Place().Local();
    const Vec2 cell{_fade / Columns, box.Height() / Rows};
    // Row 0 is the bottom, so it reads the end of the gradient. The alpha follows a smooth curve:
    // 1 at column 0, 0.5 at column 3 of 6, and 0 at column 6.
    const auto tint = [&](int column, int row) {
        const float part = static_cast<float>(column) / Columns;
        return _gradient->At(1 - static_cast<float>(row) / Rows).WithAlpha(1 - part * part * (3 - 2 * part));
    };
    Mesh mesh;
    for (int row = 0; row < Rows; ++row) {
        for (int column = 0; column < Columns; ++column) {
            const Color below = tint(column, row), above = tint(column, row + 1);
            const Color innerBelow = tint(column + 1, row), innerAbove = tint(column + 1, row + 1);
            const float x = static_cast<float>(column) * cell.X;
            const float y = box.Min.Y + static_cast<float>(row) * cell.Y;
            mesh.AddQuad(Box::At({box.Min.X + x, y}, cell), {}, {below, above, innerAbove, innerBelow});
            // The right strip mirrors the left one, so the inner and outer colours swap places in
            // the corner order.
            mesh.AddQuad(Box::At({box.Max.X - x - cell.X, y}, cell), {}, {innerBelow, innerAbove, above, below});
        }
    }
    renderer.Draw(mesh, nullptr);
}
