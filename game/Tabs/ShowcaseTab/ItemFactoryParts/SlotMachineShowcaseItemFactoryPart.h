#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// Creates the plate of the slot machine.
class SlotMachineShowcaseItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(SlotMachineShowcaseItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
};
