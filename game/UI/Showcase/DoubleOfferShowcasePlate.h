#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

/// The plate of the x2 offer, which opens the offer's popup.
class DoubleOfferShowcasePlate : public ShowcasePlate {
    COMPONENT(DoubleOfferShowcasePlate, ShowcasePlate)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;
};
