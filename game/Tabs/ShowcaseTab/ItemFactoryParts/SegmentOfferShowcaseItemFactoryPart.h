#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// One of the four offers for certain players, by its name.
class SegmentOfferShowcaseItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(SegmentOfferShowcaseItemFactoryPart, ShowcaseItemFactoryPart, _offer)

public:
    bool IsAvailable() const override;
    TimeSpan GetTimer() const override;

private:
    std::string _offer;
};
