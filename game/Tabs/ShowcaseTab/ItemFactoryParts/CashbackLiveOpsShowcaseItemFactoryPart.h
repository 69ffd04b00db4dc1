#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// While gems count, and until those that came home are collected.
class CashbackLiveOpsShowcaseItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(CashbackLiveOpsShowcaseItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
    TimeSpan GetTimer() const override;
};
