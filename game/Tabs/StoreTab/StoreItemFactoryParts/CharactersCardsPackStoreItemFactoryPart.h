#pragma once

#include "game/Tabs/StoreTab/StoreItemFactoryParts/AdditionalStoreItemFactoryPart.h"

/// Builds the tile of the card packs while a pack is on sale.
class CharactersCardsPackStoreItemFactoryPart : public AdditionalStoreItemFactoryPart {
    COMPONENT(CharactersCardsPackStoreItemFactoryPart, AdditionalStoreItemFactoryPart)

public:
    void Create(const std::string& name, IStoreItemsContainer& container) const override;
};
