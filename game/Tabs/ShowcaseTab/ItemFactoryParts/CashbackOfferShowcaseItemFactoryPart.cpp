/*
 * Takes the plate's availability and countdown from the cashback offer's manager.
 */
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/CashbackOfferShowcaseItemFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/CashbackOffer/CashbackOfferManager.h"

REGISTER_COMPONENT(CashbackOfferShowcaseItemFactoryPart)

bool CashbackOfferShowcaseItemFactoryPart::IsAvailable() const {
    const CashbackOfferManager& offer = *Game::CashbackOfferManager();
    // One of three is enough, so a reward to collect or still to come keeps the plate after the
    // event.
    return offer.GetCollectableReward() > 0 || offer.GetNextReward() || offer.IsEventActualNow();
}

TimeSpan CashbackOfferShowcaseItemFactoryPart::GetTimer() const {
    return Game::CashbackOfferManager()->GetTimer();
}
