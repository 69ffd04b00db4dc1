#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// Builds the tiles of the ticket packs.
class TicketsStoreItemsFactoryPart : public IItemFactoryPart {
    COMPONENT(TicketsStoreItemsFactoryPart, IItemFactoryPart, _prefabIds, _itemTemplates)

public:
    bool CanBeApplied(const std::string& name) const override;
    void Create(const std::string& name, IStoreItemsContainer& container) const override;

private:
    std::vector<std::string> _prefabIds;
    std::vector<std::string> _itemTemplates;  ///< one for each kind of pack
};
