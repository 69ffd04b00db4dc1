#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

class LoadableIcon;

/// Leads to the offer of one epic person, whose face it shows.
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
