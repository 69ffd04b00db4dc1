#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

/// The plate of the cashback offer: opens its packs, and after a purchase the popup that pays the gems back.
class CashbackOfferShowcasePlate : public ShowcasePlate {
    COMPONENT(CashbackOfferShowcasePlate, ShowcasePlate)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;
};
