#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// Sells one pack with its bonus while the super sale runs. At other times its name goes on: to the part that sells it
/// as usual, or to nobody.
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
