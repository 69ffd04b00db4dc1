#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// Sells unlimited cards at their current price until they are bought.
class UnlimitedSwipesStoreItemFactoryPart : public IItemFactoryPart {
    COMPONENT(UnlimitedSwipesStoreItemFactoryPart, IItemFactoryPart, _itemTemplate)

public:
    bool CanBeApplied(const std::string& name) const override;
    void Create(const std::string& name, IStoreItemsContainer& container) const override;
    TimeSpan GetTimer() const override;

private:
    std::string _itemTemplate;
};
