/*
 * Connects the showcase to the manager of the legendary character conversion offer: the plate is
 * available while the offer is active, and its countdown is the manager's timer.
 */
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/LegendaryCharacterConversionOfferItemFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/LegendaryCharacterConversionOffer/LegendaryCharacterConversionOfferManager.h"

REGISTER_COMPONENT(LegendaryCharacterConversionOfferItemFactoryPart)

bool LegendaryCharacterConversionOfferItemFactoryPart::IsAvailable() const {
    return Game::LegendaryCharacterConversionOfferManager()->IsOfferActive();
}

TimeSpan LegendaryCharacterConversionOfferItemFactoryPart::GetTimer() const {
    return Game::LegendaryCharacterConversionOfferManager()->GetTimer();
}
