#pragma once

#include "game/Tabs/StoreTab/StorePurchaseItem.h"

class Carousel;

/// The carousel of offers, the last one first. What is bought for good leaves it, and it goes with its last tile.
class StoreWidget : public Component {
    COMPONENT(StoreWidget, Component, _carousel, _storePurchaseItem, _unlimitedSwipes, _noAds)

public:
    static bool IsOnSale(const std::string& sku);

    /// Its purchases name no source, which tells them from the store's others.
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
