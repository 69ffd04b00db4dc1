#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

/// Leads to the offer of VIP for good.
class PerpetualSubscriptionOfferShowcasePlate : public ShowcasePlate {
    COMPONENT(PerpetualSubscriptionOfferShowcasePlate, ShowcasePlate)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;
};
