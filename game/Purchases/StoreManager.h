#pragma once

#include "engine/Core/Ref.h"
#include "game/Purchases/IProductAvailabilityProvider.h"

#include <vector>

class IStorage;

/// Knows the features that can take one of their products out of the store.
class StoreManager : public Referable {
public:
    /// Clears away what older versions have saved.
    void Init(IStorage& storage);

    /// A provider stays as long as the scene.
    void RegisterProductAvailabilityProvider(const IProductAvailabilityProvider& provider);
    /// The first one that owns this product, or null.
    const IProductAvailabilityProvider* FindProvider(const std::string& sku) const;
    const std::vector<const IProductAvailabilityProvider*>& ProductAvailabilityProviders() const {
        return _productAvailabilityProviders;
    }

private:
    std::vector<const IProductAvailabilityProvider*> _productAvailabilityProviders;
};
