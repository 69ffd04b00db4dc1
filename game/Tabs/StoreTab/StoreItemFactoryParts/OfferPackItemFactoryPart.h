#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// Builds a pack in the popup of an offer. The first one gets the main button.
class OfferPackItemFactoryPart : public IItemFactoryPart {
    COMPONENT(OfferPackItemFactoryPart, IItemFactoryPart, _firstTemplate, _itemTemplate)

public:
    bool CanBeApplied(const std::string& name) const override { return FindRecord(name); }
    void Create(const std::string& name, IStoreItemsContainer& container) const override;

private:
    std::string _firstTemplate;
    std::string _itemTemplate;
};
