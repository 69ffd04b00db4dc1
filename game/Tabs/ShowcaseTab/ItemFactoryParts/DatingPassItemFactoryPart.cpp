/*
 * Shows the dating passes' plate for as long as their manager reports them running.
 */
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/DatingPassItemFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/DatingPass/DatingPassManager.h"

REGISTER_COMPONENT(DatingPassItemFactoryPart)

bool DatingPassItemFactoryPart::IsAvailable() const {
    return Game::DatingPassManager()->AreRunning();
}
