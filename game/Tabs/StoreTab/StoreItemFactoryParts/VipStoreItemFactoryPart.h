#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// Leads to VIP, for who has none.
class VipStoreItemFactoryPart : public IItemFactoryPart {
    COMPONENT(VipStoreItemFactoryPart, IItemFactoryPart, _itemTemplate)

public:
    bool CanBeApplied(const std::string& name) const override;
    void Create(const std::string& name, IStoreItemsContainer& container) const override;

private:
    std::string _itemTemplate;
};
