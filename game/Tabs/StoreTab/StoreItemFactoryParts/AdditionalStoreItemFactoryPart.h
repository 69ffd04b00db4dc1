/*
 * Accepts exactly one configured name and inserts the configured template for it, without looking
 * up a store record. Derived parts add their own conditions in CanBeApplied or Create and leave
 * the rest to this class.
 */
#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// Builds one template for one name, for tiles that fill themselves.
class AdditionalStoreItemFactoryPart : public IItemFactoryPart {
    COMPONENT(AdditionalStoreItemFactoryPart, IItemFactoryPart, _itemName, _itemTemplate)

public:
    bool CanBeApplied(const std::string& name) const override { return name == _itemName; }
    void Create(const std::string&, IStoreItemsContainer& container) const override {
        container.InsertItem(_itemTemplate);
    }

protected:
    const std::string& ItemTemplate() const { return _itemTemplate; }

private:
    std::string _itemName;
    std::string _itemTemplate;
};
