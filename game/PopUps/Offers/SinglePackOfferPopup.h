#pragma once

#include "game/Managers/SegmentsOffers/SinglePackOfferManager.h"
#include "game/PopUps/Offers/SegmentOfferPopupBase.h"

class OfferCard;

/// An offer of one pack. It closes when the player has been thanked for the purchase.
class SinglePackOfferPopup : public SegmentOfferPopupBase {
    COMPONENT(SinglePackOfferPopup, SegmentOfferPopupBase, _card)

protected:
    void OnCreate() override;
    SinglePackOfferManager& Offer() const override = 0;

private:
    Ref<OfferCard> _card;
};

class StarterOfferPopup : public SinglePackOfferPopup {
    COMPONENT(StarterOfferPopup, SinglePackOfferPopup)

public:
    static SinglePackOfferManager& FindOffer();

protected:
    SinglePackOfferManager& Offer() const override { return FindOffer(); }
};

class ConversionOfferPopup : public SinglePackOfferPopup {
    COMPONENT(ConversionOfferPopup, SinglePackOfferPopup)

public:
    static SinglePackOfferManager& FindOffer();

protected:
    SinglePackOfferManager& Offer() const override { return FindOffer(); }
};

class TargetOfferPopup : public SinglePackOfferPopup {
    COMPONENT(TargetOfferPopup, SinglePackOfferPopup)

public:
    static SinglePackOfferManager& FindOffer();

protected:
    SinglePackOfferManager& Offer() const override { return FindOffer(); }
};
