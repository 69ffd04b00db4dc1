#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

/// The plate of the advert carousel: shows its next reward and when it is available, and opens the carousel.
class AdCarouselShowcasePlate : public ShowcasePlate {
    COMPONENT(AdCarouselShowcasePlate, ShowcasePlate)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;

private:
    static std::string WriteState();
};
