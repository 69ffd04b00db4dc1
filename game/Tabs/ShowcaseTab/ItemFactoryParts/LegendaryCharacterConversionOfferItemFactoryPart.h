/*
 * Declares the part for the legendary character conversion offer, which supplies both an
 * availability check and a countdown.
 */
#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

class LegendaryCharacterConversionOfferItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(LegendaryCharacterConversionOfferItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
    TimeSpan GetTimer() const override;
};
