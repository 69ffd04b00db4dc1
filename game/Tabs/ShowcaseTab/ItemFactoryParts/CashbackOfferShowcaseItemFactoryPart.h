#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// Creates the plate of the cashback offer, which stays as long as gems are paid back.
class CashbackOfferShowcaseItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(CashbackOfferShowcaseItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
    TimeSpan GetTimer() const override;
};
