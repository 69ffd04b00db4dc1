#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// Always there, as one period follows the other.
class DatingPassItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(DatingPassItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
    TimeSpan GetTimer() const override;
};
