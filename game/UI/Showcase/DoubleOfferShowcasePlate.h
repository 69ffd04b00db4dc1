#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

/// Leads back to the packs that are doubled.
class DoubleOfferShowcasePlate : public ShowcasePlate {
    COMPONENT(DoubleOfferShowcasePlate, ShowcasePlate)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;
};
