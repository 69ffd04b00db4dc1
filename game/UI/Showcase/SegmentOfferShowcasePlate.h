#pragma once

#include "game/Managers/SegmentsOffers/SegmentOfferManagerBase.h"
#include "game/UI/Showcase/ShowcasePlate.h"

/// The plate of a segment offer with one pack. Its button buys the pack.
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
    std::optional<std::string> _price;  ///< kept, because `GetWords` runs every second and a missing price is logged
};

/// The plate of the reconversion offer: shows the next pack or the gift, and opens the offer's popup.
class ReconversionOfferShowcasePlate : public ShowcasePlate {
    COMPONENT(ReconversionOfferShowcasePlate, ShowcasePlate)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;
};
