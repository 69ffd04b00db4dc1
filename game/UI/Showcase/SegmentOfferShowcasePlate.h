#pragma once

#include "game/Managers/SegmentsOffers/SegmentOfferManagerBase.h"
#include "game/UI/Showcase/ShowcasePlate.h"

/// Sells an offer of one pack.
///
///     <PurchasedOfferShowcasePlate offer="StarterOffer" picture="Art/gems-4"/>
class PurchasedOfferShowcasePlate : public ShowcasePlate {
    COMPONENT(PurchasedOfferShowcasePlate, ShowcasePlate, _offer)

protected:
    void OnCreate() override;
    Words GetWords() const override;
    void OnButtonClick() override;

private:
    SegmentOfferManagerBase& Offer() const;
    void SendAnalyticsEvent(const char* eventName) const;

    std::string _offer;
    std::optional<std::string> _price;  ///< the words are asked every second, and each miss is logged
};

/// Says what can be taken next, and opens the offer of three packs.
class ReconversionOfferShowcasePlate : public ShowcasePlate {
    COMPONENT(ReconversionOfferShowcasePlate, ShowcasePlate)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;
};
