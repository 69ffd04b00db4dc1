#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// While cashback is offered, and as long as gems come back.
class CashbackOfferShowcaseItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(CashbackOfferShowcaseItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
    TimeSpan GetTimer() const override;
};
