/*
 * Shows the deposits' plate while the manager lists at least one kind, with the countdown taken
 * from the same manager.
 */
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/DepositShowcaseItemFactoryPart.h"

#include "game/Game.h"
#include "game/Purchases/DepositManager.h"

REGISTER_COMPONENT(DepositShowcaseItemFactoryPart)

bool DepositShowcaseItemFactoryPart::IsAvailable() const {
    return !Game::DepositManager()->GetKinds().empty();
}

TimeSpan DepositShowcaseItemFactoryPart::GetTimer() const {
    return Game::DepositManager()->GetTimer();
}
