/*
 * Declares a store part that works from a configured list of ids and one shared template.
 */
#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// Creates the tiles that sell golden tickets.
class GoldenTicketsItemFactoryPart : public IItemFactoryPart {
    COMPONENT(GoldenTicketsItemFactoryPart, IItemFactoryPart, _goldenTicketIds, _itemTemplate)

public:
    bool CanBeApplied(const std::string& name) const override;
    void Create(const std::string& name, IStoreItemsContainer& container) const override;

private:
    // CanBeApplied turns down a name that isn't in this list.
    std::vector<std::string> _goldenTicketIds;
    std::string _itemTemplate;
};
