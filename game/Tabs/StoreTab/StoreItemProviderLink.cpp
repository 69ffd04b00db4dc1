/*
 * Destroys a store tile once the provider hides its SKU, checking on each enabling and after
 * purchases.
 */
#include "game/Tabs/StoreTab/StoreItemProviderLink.h"

#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"

REGISTER_COMPONENT(StoreItemProviderLink)

void StoreItemProviderLink::Init(std::string sku, const IProductAvailabilityProvider& provider) {
    _sku = std::move(sku);
    _provider = &provider;
}

void StoreItemProviderLink::OnEnable() {
    Game::BankController()->OnAnyPurchaseSuccess.Add(this, &StoreItemProviderLink::Check);
    Check();
}

void StoreItemProviderLink::OnDisable() {
    Game::BankController()->OnAnyPurchaseSuccess.RemoveAllOf(this);
}

void StoreItemProviderLink::Check() {
    // Before Init the SKU is empty and the provider is null, so the empty test must come first.
    if (!_sku.empty() && _provider->Hides(_sku)) GetObject().Destroy();
}
