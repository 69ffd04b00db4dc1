#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// While gems are doubled.
class DoubleOfferShowcaseItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(DoubleOfferShowcaseItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
    TimeSpan GetTimer() const override;
};
