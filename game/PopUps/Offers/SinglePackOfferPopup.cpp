/*
 * Puts the single pack of a segment offer on an `OfferCard` and turns the card's buy event into
 * the purchase of the base class. The concrete popups differ only in the manager that their
 * `FindOffer` picks.
 */
#include "game/PopUps/Offers/SinglePackOfferPopup.h"

#include "game/Game.h"
#include "game/Managers/SegmentsOffers/SegmentOfferManagers.h"
#include "game/PopUps/Offers/OfferCard.h"

REGISTER_COMPONENT(SinglePackOfferPopup)
REGISTER_COMPONENT(StarterOfferPopup)
REGISTER_COMPONENT(ConversionOfferPopup)
REGISTER_COMPONENT(TargetOfferPopup)

void SinglePackOfferPopup::OnCreate() {
    Super::OnCreate();
    const SinglePackOfferManager& offer = Offer();
    // The card is filled once, on creation; this class doesn't update it later.
    _card->Show(offer.Title(), offer.Description(), offer.BonusPercent(), offer.GetRewards(), offer.Sku());
    _card->OnBuy.Add(this, [this] { PurchaseOffer(); });
}

SinglePackOfferManager& StarterOfferPopup::FindOffer() {
    return Game::SegmentOfferManagers()->StarterOfferManager;
}

SinglePackOfferManager& ConversionOfferPopup::FindOffer() {
    return Game::SegmentOfferManagers()->ConversionOfferManager;
}

SinglePackOfferManager& TargetOfferPopup::FindOffer() {
    return Game::SegmentOfferManagers()->TargetOfferManager;
}
