/*
 * Stretches its object over the parent, less the strips outside the main canvas's safe box;
 * Arrange asks Margin anew each time.
 */
#include "engine/Ui/SafeArea.h"

#include "engine/Ui/Canvas.h"

REGISTER_COMPONENT(SafeArea)

Vec4 SafeArea::Margin() const {
    const Canvas* canvas = Canvas::Main();
    // Without a canvas the margin is zero and the parent is filled.
    if (!canvas) return {};
    const Box& safe = canvas->SafeArea();
    const Vec2 screen = canvas->ScreenSize();
    return {_sides ? safe.Min.X : 0, _bottom ? safe.Min.Y : 0, _sides ? screen.X - safe.Max.X : 0,
            _top ? screen.Y - safe.Max.Y : 0};
}

void SafeArea::Arrange() {
    const Vec4 margin = Margin();
    Place().SetAnchors({0, 0}, {1, 1});
    Place().SetOffsets({margin.X, margin.Y}, {-margin.Z, -margin.W});
}
