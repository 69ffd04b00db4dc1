/*
 * Looks its offer up by the configured _offer on each call, so one class can serve several offers,
 * each with its own timer.
 */
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/SegmentOfferShowcaseItemFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/SegmentsOffers/SegmentOfferManagers.h"

REGISTER_COMPONENT(SegmentOfferShowcaseItemFactoryPart)

bool SegmentOfferShowcaseItemFactoryPart::IsAvailable() const {
    return Game::SegmentOfferManagers()->GetOffer(_offer).IsActive();
}

TimeSpan SegmentOfferShowcaseItemFactoryPart::GetTimer() const {
    return Game::SegmentOfferManagers()->GetOffer(_offer).GetTimer();
}
