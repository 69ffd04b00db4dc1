#include "game/UIElements/FitsScreen.h"

#include "engine/Ui/Canvas.h"

REGISTER_COMPONENT(FitsScreen)

void FitsScreen::Fit() {
    const Canvas* canvas = Canvas::Main();
    if (!canvas) return;
    // The card stands in the middle, so what it leaves free for the phone's clock is free below too.
    const float height = Place().Size().Y, room = 2 * (canvas->SafeArea().Max.Y - _above) - canvas->ScreenSize().Y;
    Place().SetScale(height > room ? room / height : 1);
}
