#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// From the day on which the carousel begins for this player.
class AdCarouselShowcaseItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(AdCarouselShowcaseItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
    TimeSpan GetTimer() const override;
};
