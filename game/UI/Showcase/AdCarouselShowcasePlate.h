#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

/// Says what comes next in the carousel, and when, and leads there.
class AdCarouselShowcasePlate : public ShowcasePlate {
    COMPONENT(AdCarouselShowcasePlate, ShowcasePlate)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;

private:
    static std::string WriteState();
};
