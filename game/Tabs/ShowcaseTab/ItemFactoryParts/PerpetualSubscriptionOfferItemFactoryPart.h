/*
 * Declares the part for the perpetual subscription offer, which supplies both an availability
 * check and a countdown.
 */
#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

class PerpetualSubscriptionOfferItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(PerpetualSubscriptionOfferItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
    TimeSpan GetTimer() const override;
};
