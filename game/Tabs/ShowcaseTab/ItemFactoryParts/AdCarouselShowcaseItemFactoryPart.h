#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// Creates the plate of the advert carousel.
class AdCarouselShowcaseItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(AdCarouselShowcaseItemFactoryPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
    TimeSpan GetTimer() const override;
};
