#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// The carousel of offers, while any of them is on sale.
class OfferCarouselFactoryPart : public IItemFactoryPart {
    COMPONENT(OfferCarouselFactoryPart, IItemFactoryPart, _widgetTemplate)

public:
    bool CanBeApplied(const std::string& name) const override;
    void Create(const std::string& name, IStoreItemsContainer& container) const override;

private:
    std::string _widgetTemplate;
};
