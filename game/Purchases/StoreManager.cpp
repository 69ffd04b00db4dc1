/*
 * Keeps a list of product providers and searches it in the order of registration, so an earlier
 * one wins.
 */
#include "game/Purchases/StoreManager.h"

#include "game/Storage/IStorage.h"

#include <algorithm>

namespace {

// Has no fields, because the type is needed only to name the save item to remove.
struct ViewedOffersData {
    SAVE_ITEM("ViewedOffersData")
};

}  // namespace

void StoreManager::Init(IStorage& storage) {
    storage.RemoveSaveIfContains<ViewedOffersData>();
}

void StoreManager::RegisterProductAvailabilityProvider(const IProductAvailabilityProvider& provider) {
    // Compares addresses, so registering the same object twice has no effect.
    if (!std::ranges::count(_productAvailabilityProviders, &provider))
        _productAvailabilityProviders.push_back(&provider);
}

const IProductAvailabilityProvider* StoreManager::FindProvider(const std::string& sku) const {
    for (const IProductAvailabilityProvider* provider : _productAvailabilityProviders)
        if (provider->IsResponsible(sku)) return provider;
    return nullptr;
}
