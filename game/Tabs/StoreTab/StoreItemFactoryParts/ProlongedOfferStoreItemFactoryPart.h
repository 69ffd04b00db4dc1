#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// Builds the tile of the prolonged offer while the player can buy it or has rewards left.
class ProlongedOfferStoreItemFactoryPart : public IItemFactoryPart {
    COMPONENT(ProlongedOfferStoreItemFactoryPart, IItemFactoryPart, _itemTemplate)

public:
    bool CanBeApplied(const std::string& name) const override;
    void Create(const std::string& name, IStoreItemsContainer& container) const override;
    TimeSpan GetTimer() const override;

private:
    std::string _itemTemplate;
};
