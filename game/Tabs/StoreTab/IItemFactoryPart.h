#pragma once

#include "engine/Core/Date.h"
#include "game/Tabs/StoreTab/IStoreItemsContainer.h"

class StorePurchaseItem;

/// Builds one kind of tile. It stands in a template below an `ItemFactoryConfig`, and keeps nothing between two calls.
class IItemFactoryPart : public Component {
    COMPONENT(IItemFactoryPart, Component)

public:
    /// Who says no lets the name go on to the next part.
    virtual bool CanBeApplied(const std::string& name) const = 0;
    /// May build nothing.
    virtual void Create(const std::string& name, IStoreItemsContainer& container) const = 0;
    /// Until the end of what it builds; zero for what has none.
    virtual TimeSpan GetTimer() const { return {}; }

protected:
    /// Among the things that cost money; null when there is none.
    static const StoreData* FindRecord(const std::string& name);
    /// Hands a record to the `StorePurchaseItem` of a tile, and gives the tile back.
    static Object& Setup(Object& item, const StoreData& record, const IStoreItemsContainer& container);
};
