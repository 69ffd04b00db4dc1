/*
 * Shows the slot machine's plate while its manager's IsActive is set, and supplies no countdown.
 */
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/SlotMachineShowcaseItemFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/MiniGames/SlotMachineManager.h"

REGISTER_COMPONENT(SlotMachineShowcaseItemFactoryPart)

bool SlotMachineShowcaseItemFactoryPart::IsAvailable() const {
    return Game::SlotMachineManager()->IsActive;
}
