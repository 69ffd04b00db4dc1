#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// Creates the plate of the x2 offer.
class DoubleOfferShowcaseItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(DoubleOfferShowcaseItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
    TimeSpan GetTimer() const override;
};
