#pragma once

#include "game/KVOD/Bank/BankProduct.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <map>
#include <vector>

struct PlatformSpecificPrice {
    int targetPlatform = 0;
    double price = 0;

    RECORD(PlatformSpecificPrice, targetPlatform, price)
};

/// The catalogue: every product with its price in US dollars. The price that the player pays comes from the phone's
/// store.
struct ProductsConfig : ConfigBase, IInitializable {
    static constexpr const char* LogChannel = "ProductsConfig";

    struct Product {
        std::string Sku;
        ProductType Type = ProductType::Consumable;
        double Price = 0;
        std::vector<::PlatformSpecificPrice> PlatformSpecificPrice;

        double ActualPrice() const;
        /// A published record may hold any number.
        bool HasKnownType() const { return *NameOf(Type); }

        RECORD(Product, Sku, Type, Price, PlatformSpecificPrice)
    };

    std::vector<Product> Products;

    void Initialize() override;
    /// Null when there is none.
    const Product* GetProduct(std::string_view sku) const;
    /// Rounded to cents; 0, with a line in the log, when there is none.
    double GetProductPrice(std::string_view id) const;

    RECORD_OF(ProductsConfig, ConfigBase, Products)

private:
    std::map<std::string, std::size_t, std::less<>> _productCache;
};
