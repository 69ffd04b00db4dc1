#pragma once

#include "engine/Core/Ref.h"
#include "game/Purchases/IProductAvailabilityProvider.h"

#include <vector>

class IStorage;

/// Knows the features that can take one of their products out of the store.
class StoreManager : public Referable {
public:
    /// Removes the save items of older versions.
    void Init(IStorage& storage);

    /// A provider stays registered until the scene ends.
    void RegisterProductAvailabilityProvider(const IProductAvailabilityProvider& provider);
    /// The first provider that owns this product, or null.
    const IProductAvailabilityProvider* FindProvider(const std::string& sku) const;
    const std::vector<const IProductAvailabilityProvider*>& ProductAvailabilityProviders() const {
        return _productAvailabilityProviders;
    }

private:
    std::vector<const IProductAvailabilityProvider*> _productAvailabilityProviders;
};
