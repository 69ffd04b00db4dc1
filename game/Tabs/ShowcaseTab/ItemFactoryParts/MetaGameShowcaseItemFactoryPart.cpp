/*
 * Adds a second condition to the event check: the game found by _token must be enabled.
 */
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/MetaGameShowcaseItemFactoryPart.h"

#include "game/Managers/LuckyHand/IMetaGameManager.h"

REGISTER_COMPONENT(MetaGameShowcaseItemFactoryPart)

bool MetaGameShowcaseItemFactoryPart::IsAvailable() const {
    return Super::IsAvailable() && IMetaGameManager::Of(_token).IsEventEnabled();
}
