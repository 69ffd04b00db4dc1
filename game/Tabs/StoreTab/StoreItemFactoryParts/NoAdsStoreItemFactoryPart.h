#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// Sells the product that removes adverts, while it is available.
class NoAdsStoreItemFactoryPart : public IItemFactoryPart {
    COMPONENT(NoAdsStoreItemFactoryPart, IItemFactoryPart, _noAdsStoreItem)

public:
    bool CanBeApplied(const std::string& name) const override;
    void Create(const std::string& name, IStoreItemsContainer& container) const override;

private:
    std::string _noAdsStoreItem;
};
