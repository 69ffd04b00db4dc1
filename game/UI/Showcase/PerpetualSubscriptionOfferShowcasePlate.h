#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

/// The plate of the offer of VIP for good, which opens the offer's popup.
class PerpetualSubscriptionOfferShowcasePlate : public ShowcasePlate {
    COMPONENT(PerpetualSubscriptionOfferShowcasePlate, ShowcasePlate)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;
};
