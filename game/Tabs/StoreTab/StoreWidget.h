#pragma once

#include "game/Tabs/StoreTab/StorePurchaseItem.h"

class Carousel;

/// The carousel of offers; the last record is shown first. A tile is removed when its product isn't on sale any more,
/// and the carousel when it is empty.
class StoreWidget : public Component {
    COMPONENT(StoreWidget, Component, _carousel, _storePurchaseItem, _unlimitedSwipes, _noAds)

public:
    static bool IsOnSale(const std::string& sku);

    /// The purchases get an empty source, so that analytics can tell them from the store's others.
    void Init(const std::vector<StoreData>& storeData);

private:
    const std::string& GetTemplate(const std::string& sku) const;
    void RemoveWhatIsSold();

    Ref<Carousel> _carousel;
    std::string _storePurchaseItem;
    std::string _unlimitedSwipes;
    std::string _noAds;
    std::vector<Ref<StorePurchaseItem>> _items;
};
