#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// Builds the carousel of offers while at least one of them is on sale.
class OfferCarouselFactoryPart : public IItemFactoryPart {
    COMPONENT(OfferCarouselFactoryPart, IItemFactoryPart, _widgetTemplate)

public:
    bool CanBeApplied(const std::string& name) const override;
    void Create(const std::string& name, IStoreItemsContainer& container) const override;

private:
    std::string _widgetTemplate;
};
