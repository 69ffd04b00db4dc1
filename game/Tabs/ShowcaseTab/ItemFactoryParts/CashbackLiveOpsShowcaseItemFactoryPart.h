#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// Creates the plate of the cashback event, which stays until the reward is collected.
class CashbackLiveOpsShowcaseItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(CashbackLiveOpsShowcaseItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
    TimeSpan GetTimer() const override;
};
