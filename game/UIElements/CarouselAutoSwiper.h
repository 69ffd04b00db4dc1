#pragma once

#include "game/UI/Carousel.h"
#include "game/UIElements/AutoSwiper.h"

/// Shows the next panel of a carousel every few seconds.
class CarouselAutoSwiper : public AutoSwiper {
    COMPONENT(CarouselAutoSwiper, AutoSwiper, _carousel)

protected:
    int Count() const override { return _carousel->PanelsCount(); }
    void ShowNext() override { _carousel->ShowNextPanel(); }
    void ListenToDrags(bool isListening) override;

private:
    Ref<Carousel> _carousel;
};
