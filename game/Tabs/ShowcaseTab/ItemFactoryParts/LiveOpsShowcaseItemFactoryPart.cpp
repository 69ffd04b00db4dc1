/*
 * Decides when the plates of scheduled events may show. The base class asks the event manager
 * about its configured event name, and the variants either narrow that answer or replace it. All
 * of them inherit the countdown of the named event.
 */
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/LiveOpsShowcaseItemFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/SuperSale/SuperSaleManager.h"

REGISTER_COMPONENT(LiveOpsShowcaseItemFactoryPart)
REGISTER_COMPONENT(EpicCharactersLiveOpsShowcaseItemFactoryPart)
REGISTER_COMPONENT(SuperSaleShowcaseItemFactoryPart)
REGISTER_COMPONENT(UltimateCharactersLiveOpsShowcaseItemFactoryPart)
REGISTER_COMPONENT(UnlimitedSwipesLiveOpsShowcaseItemFactoryPart)

bool LiveOpsShowcaseItemFactoryPart::IsAvailable() const {
    return Game::EventManager()->IsEventActualNow(_eventName);
}

TimeSpan LiveOpsShowcaseItemFactoryPart::GetTimer() const {
    return Game::EventManager()->GetTimer(_eventName);
}

bool EpicCharactersLiveOpsShowcaseItemFactoryPart::IsAvailable() const {
    // A running event isn't enough: without an eligible character the plate would have nothing to
    // sell.
    return Super::IsAvailable() && Game::EpicCharactersManager()->IsAnyEpicCharacterEligibleForLiveOpsSale();
}

bool SuperSaleShowcaseItemFactoryPart::IsAvailable() const {
    // Replaces the base check, so the sale's own manager decides alone.
    return Game::SuperSaleManager()->IsEventAvailable();
}

bool UltimateCharactersLiveOpsShowcaseItemFactoryPart::IsAvailable() const {
    return Super::IsAvailable() && Game::EpicCharactersManager()->IsAnyUltimateCharacterEligibleForLiveOpsSale();
}

bool UnlimitedSwipesLiveOpsShowcaseItemFactoryPart::IsAvailable() const {
    // A timer of zero hides the plate; the event's schedule isn't asked here.
    return Game::UnlimitedSwipesManager()->GetTimer() > TimeSpan();
}
