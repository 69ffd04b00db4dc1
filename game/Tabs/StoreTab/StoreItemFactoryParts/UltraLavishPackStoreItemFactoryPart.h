#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// Sells the large pack with unlimited cards to players who don't have them.
class UltraLavishPackStoreItemFactoryPart : public IItemFactoryPart {
    COMPONENT(UltraLavishPackStoreItemFactoryPart, IItemFactoryPart, _itemTemplate)

public:
    bool CanBeApplied(const std::string& name) const override;
    void Create(const std::string& name, IStoreItemsContainer& container) const override;

private:
    std::string _itemTemplate;
};
