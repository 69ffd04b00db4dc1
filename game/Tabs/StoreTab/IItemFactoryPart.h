#pragma once

#include "engine/Core/Date.h"
#include "game/Tabs/StoreTab/IStoreItemsContainer.h"

class StorePurchaseItem;

/// Builds one kind of tile. It stands in a template below an `ItemFactoryConfig`, and has no state.
class IItemFactoryPart : public Component {
    COMPONENT(IItemFactoryPart, Component)

public:
    /// If false, the next part is asked about the name.
    virtual bool CanBeApplied(const std::string& name) const = 0;
    /// May build nothing.
    virtual void Create(const std::string& name, IStoreItemsContainer& container) const = 0;
    /// The time until the built item ends; zero when it has no end.
    virtual TimeSpan GetTimer() const { return {}; }

protected:
    /// The record among the products for money; null when there is none.
    static const StoreData* FindRecord(const std::string& name);
    /// Gives a record to the tile's `StorePurchaseItem` and returns the tile.
    static Object& Setup(Object& item, const StoreData& record, const IStoreItemsContainer& container);
};
