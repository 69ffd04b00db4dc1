#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// Builds the plate of the VIP page for players without VIP.
class VipStoreItemFactoryPart : public IItemFactoryPart {
    COMPONENT(VipStoreItemFactoryPart, IItemFactoryPart, _itemTemplate)

public:
    bool CanBeApplied(const std::string& name) const override;
    void Create(const std::string& name, IStoreItemsContainer& container) const override;

private:
    std::string _itemTemplate;
};
