/*
 * Declares a shared popup for offers with one pack, and three thin subclasses that bind it to
 * their managers. The base works only through the virtual `Offer`, which each subclass forwards to
 * its static `FindOffer`.
 */
#pragma once

#include "game/Managers/SegmentsOffers/SinglePackOfferManager.h"
#include "game/PopUps/Offers/SegmentOfferPopupBase.h"

class OfferCard;

/// The popup of a segment offer with one pack. It closes when the success popup of the purchase has closed.
class SinglePackOfferPopup : public SegmentOfferPopupBase {
    COMPONENT(SinglePackOfferPopup, SegmentOfferPopupBase, _card)

protected:
    void OnCreate() override;
    // Narrows the return type, so that the pack's details can be read without a cast. It stays
    // pure, so each concrete popup has to name its offer.
    SinglePackOfferManager& Offer() const override = 0;

private:
    Ref<OfferCard> _card;
};

class StarterOfferPopup : public SinglePackOfferPopup {
    COMPONENT(StarterOfferPopup, SinglePackOfferPopup)

public:
    // Static, so the offer can be looked up before any popup exists.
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
