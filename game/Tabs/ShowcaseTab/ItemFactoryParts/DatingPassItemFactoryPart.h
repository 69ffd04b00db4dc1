#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// Always there, as one period follows the other; so it counts as having no end.
class DatingPassItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(DatingPassItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
};
