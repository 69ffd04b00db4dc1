#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// Shows the pack whose rewards come day by day, while there is one for this player.
class ProlongedOfferStoreItemFactoryPart : public IItemFactoryPart {
    COMPONENT(ProlongedOfferStoreItemFactoryPart, IItemFactoryPart, _itemTemplate)

public:
    bool CanBeApplied(const std::string& name) const override;
    void Create(const std::string& name, IStoreItemsContainer& container) const override;
    TimeSpan GetTimer() const override;

private:
    std::string _itemTemplate;
};
