#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// Deposits, also while new ones can't be made but old ones hold gems.
class DepositShowcaseItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(DepositShowcaseItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
    TimeSpan GetTimer() const override;
};
