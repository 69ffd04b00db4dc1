/*
 * Connects the showcase to the manager of the perpetual subscription offer, which decides whether
 * the plate is available and how much time its countdown has left.
 */
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/PerpetualSubscriptionOfferItemFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/PerpetualSubscriptionOffer/PerpetualSubscriptionOfferManager.h"

REGISTER_COMPONENT(PerpetualSubscriptionOfferItemFactoryPart)

bool PerpetualSubscriptionOfferItemFactoryPart::IsAvailable() const {
    return Game::PerpetualSubscriptionOfferManager()->IsActive();
}

TimeSpan PerpetualSubscriptionOfferItemFactoryPart::GetTimer() const {
    return Game::PerpetualSubscriptionOfferManager()->GetTimer();
}
