#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

/// Invites to packs whose gems come back, and later to collect those.
class CashbackOfferShowcasePlate : public ShowcasePlate {
    COMPONENT(CashbackOfferShowcasePlate, ShowcasePlate)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;
};
