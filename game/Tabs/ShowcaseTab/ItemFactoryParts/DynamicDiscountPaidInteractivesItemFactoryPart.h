/*
 * Declares the part for the discounted paid interactives, which supplies both an availability
 * check and a countdown.
 */
#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

class DynamicDiscountPaidInteractivesItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(DynamicDiscountPaidInteractivesItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
    TimeSpan GetTimer() const override;
};
