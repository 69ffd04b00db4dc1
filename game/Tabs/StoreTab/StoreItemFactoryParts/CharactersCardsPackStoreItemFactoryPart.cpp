/*
 * Adds the tile of the card packs only if their manager is available and has a pack to offer.
 * Otherwise the name is still accepted, but Create adds nothing.
 */
#include "game/Tabs/StoreTab/StoreItemFactoryParts/CharactersCardsPackStoreItemFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/CharactersCardsPackManager/CharactersCardsPackManager.h"

REGISTER_COMPONENT(CharactersCardsPackStoreItemFactoryPart)

void CharactersCardsPackStoreItemFactoryPart::Create(const std::string& name, IStoreItemsContainer& container) const {
    const CharactersCardsPackManager& packs = *Game::CharactersCardsPackManager();
    if (packs.IsAvailable() && packs.AnyPackAvailable()) Super::Create(name, container);
}
