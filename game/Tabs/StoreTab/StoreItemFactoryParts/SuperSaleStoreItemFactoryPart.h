#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// Sells one pack with its bonus while the super sale runs. At other times the next part that knows the name builds the
/// usual tile, if there is one.
class SuperSaleStoreItemFactoryPart : public IItemFactoryPart {
    COMPONENT(SuperSaleStoreItemFactoryPart, IItemFactoryPart, _itemName, _itemTemplate)

public:
    bool CanBeApplied(const std::string& name) const override { return name == _itemName && FindSale(name); }
    void Create(const std::string& name, IStoreItemsContainer& container) const override;

private:
    static const StoreData* FindSale(const std::string& name);

    std::string _itemName;
    std::string _itemTemplate;
};
