/*
 * Passes the beginning and the end of a carousel's drags to the automatic swiping.
 */
#include "game/UIElements/CarouselAutoSwiper.h"

REGISTER_COMPONENT(CarouselAutoSwiper)

void CarouselAutoSwiper::ListenToDrags(bool isListening) {
    if (!_carousel) return;
    // Removing first keeps a repeated call from adding the listeners twice.
    _carousel->OnDragBegan.RemoveAllOf(this);
    _carousel->OnDragEnded.RemoveAllOf(this);
    if (!isListening) return;
    _carousel->OnDragBegan.Add(this, [this] { BeginDrag(); });
    _carousel->OnDragEnded.Add(this, [this] { EndDrag(); });
}
