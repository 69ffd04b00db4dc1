#pragma once

#include <string>

/// A feature that owns some products.
struct IPurchaseResponsible {
    virtual ~IPurchaseResponsible() = default;
    virtual bool IsResponsible(const std::string& sku) const = 0;
};

/// A feature whose product can leave the store.
struct IProductAvailabilityProvider : IPurchaseResponsible {
    virtual bool IsProductAvailableForPurchase(const std::string& sku) const = 0;

    /// Whether this feature keeps the product out of the store.
    bool Hides(const std::string& sku) const { return IsResponsible(sku) && !IsProductAvailableForPurchase(sku); }
};
