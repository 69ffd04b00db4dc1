/*
 * Shows the double offer's plate while its manager says the event is on, and passes that manager's
 * timer on as the countdown.
 */
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/DoubleOfferShowcaseItemFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/DoubleOffer/DoubleOfferManager.h"

REGISTER_COMPONENT(DoubleOfferShowcaseItemFactoryPart)

bool DoubleOfferShowcaseItemFactoryPart::IsAvailable() const {
    return Game::DoubleOfferManager()->IsEventActualNow();
}

TimeSpan DoubleOfferShowcaseItemFactoryPart::GetTimer() const {
    return Game::DoubleOfferManager()->GetTimer();
}
