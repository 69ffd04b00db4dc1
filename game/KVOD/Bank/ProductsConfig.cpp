/*
 * Looks up products and their prices by sku. Initialize builds an index of positions in
 * `Products`, and the lookups rely on it, so it must run again after that list changes.
 */
#include "game/KVOD/Bank/ProductsConfig.h"

#include "game/KVOD/Bank/PlatformCode.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

static const ConfigRecord<ProductsConfig> catalogue("bank_products_config", "Settings/BankProducts");
static const ConfigRecord<ProductsConfig> nonConsumables("store_non_consumable_items_config", "Settings/Store",
                                                         "NonConsumableItems");

// The first entry for the running platform wins. With a Price of 4.99 and an entry {8, 5.99}, an
// iPhone gets 5.99 and Android 4.99.
double ProductsConfig::Product::ActualPrice() const {
    for (const auto& special : PlatformSpecificPrice)
        if (special.targetPlatform == RunningPlatformCode()) return special.price;
    return Price;
}

void ProductsConfig::Initialize() {
    _productCache.clear();
    // Of products with the same sku, the first stays in the index.
    for (std::size_t i = 0; i < Products.size(); ++i)
        if (!_productCache.emplace(Products[i].Sku, i).second)
            Tirvo::LogError("Duplicated sku = " + Products[i].Sku, LogChannel);
}

const ProductsConfig::Product* ProductsConfig::GetProduct(std::string_view sku) const {
    const auto found = _productCache.find(sku);
    return found == _productCache.end() ? nullptr : &Products[found->second];
}

double ProductsConfig::GetProductPrice(std::string_view id) const {
    // For example 4.994 becomes 499.4, then 499, then 4.99.
    if (const Product* product = GetProduct(id)) return std::nearbyint(product->ActualPrice() * 100) / 100;
    Tirvo::LogError("Not found product with id " + std::string(id));
    return 0;
}
