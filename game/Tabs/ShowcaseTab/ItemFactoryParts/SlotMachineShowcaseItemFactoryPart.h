#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// From the day on which "Three alike" opens for this player.
class SlotMachineShowcaseItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(SlotMachineShowcaseItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
};
