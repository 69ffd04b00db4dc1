#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// Creates the plate of one of the four segment offers.
class SegmentOfferShowcaseItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(SegmentOfferShowcaseItemFactoryPart, ShowcaseItemFactoryPart, _offer)

public:
    bool IsAvailable() const override;
    TimeSpan GetTimer() const override;

private:
    std::string _offer;
};
