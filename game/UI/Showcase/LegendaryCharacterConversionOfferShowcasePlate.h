#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

class LoadableIcon;

/// The plate of the offer that sells one epic character: shows the character's face, and opens the offer's popup.
class LegendaryCharacterConversionOfferShowcasePlate : public ShowcasePlate {
    COMPONENT(LegendaryCharacterConversionOfferShowcasePlate, ShowcasePlate)

protected:
    void OnCreate() override;
    Words GetWords() const override;
    void OnButtonClick() override;
    void FillPicture(Object& picture) override;

private:
    Ref<LoadableIcon> _characterIcon;
};
