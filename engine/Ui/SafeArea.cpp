#include "engine/Ui/SafeArea.h"

#include "engine/Ui/Canvas.h"

void SafeArea::Arrange() {
    const Canvas* canvas = Canvas::Main();
    if (!canvas) return;
    const Box& safe = canvas->SafeArea();
    Place().SetAnchors({0, 0}, {1, 1});
    Place().SetOffsets({safe.Min.X, _bottom ? safe.Min.Y : 0},
                       {safe.Max.X - canvas->ScreenSize().X, _top ? safe.Max.Y - canvas->ScreenSize().Y : 0});
}
