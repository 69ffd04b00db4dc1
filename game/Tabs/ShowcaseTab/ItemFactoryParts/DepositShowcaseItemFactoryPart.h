#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// Creates the plate of the deposits. It stays while a deposit holds gems, even if no new one can be made.
class DepositShowcaseItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(DepositShowcaseItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
    TimeSpan GetTimer() const override;
};
