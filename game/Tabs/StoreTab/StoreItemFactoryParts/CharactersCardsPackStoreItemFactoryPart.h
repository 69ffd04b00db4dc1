#pragma once

#include "game/Tabs/StoreTab/StoreItemFactoryParts/AdditionalStoreItemFactoryPart.h"

/// The packs of people, while there are any.
class CharactersCardsPackStoreItemFactoryPart : public AdditionalStoreItemFactoryPart {
    COMPONENT(CharactersCardsPackStoreItemFactoryPart, AdditionalStoreItemFactoryPart)

public:
    void Create(const std::string& name, IStoreItemsContainer& container) const override;
};
