#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// Creates the plate of the dating passes. It has no countdown, because a new period follows each one.
class DatingPassItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(DatingPassItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
};
