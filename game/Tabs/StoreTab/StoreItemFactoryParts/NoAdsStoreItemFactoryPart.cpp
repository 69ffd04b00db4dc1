/*
 * Sells the product without adverts once its record and its provider are found and the provider
 * doesn't hide it.
 */
#include "game/Tabs/StoreTab/StoreItemFactoryParts/NoAdsStoreItemFactoryPart.h"

#include "game/Game.h"
#include "game/Purchases/StoreManager.h"
#include "game/Tabs/StoreTab/StoreAndShowcaseItemNames.h"
#include "game/Tabs/StoreTab/StoreItemProviderLink.h"

REGISTER_COMPONENT(NoAdsStoreItemFactoryPart)

bool NoAdsStoreItemFactoryPart::CanBeApplied(const std::string& name) const {
    return name == StoreAndShowcaseItemNames::NoAds;
}

void NoAdsStoreItemFactoryPart::Create(const std::string& name, IStoreItemsContainer& container) const {
    const StoreData* record = FindRecord(name);
    // Without its provider the product would have no effect, so it isn't sold.
    const auto* provider = record ? Game::StoreManager()->FindProvider(record->Sku) : nullptr;
    // A missing record ends here too, because it leaves the provider null. The record can
    // therefore be used below without another check.
    if (!provider || provider->Hides(record->Sku)) return;
    Object& item = Setup(container.PlaceItem(_noAdsStoreItem), *record, container);
    // The link gets the same provider that was asked above.
    item.Add<StoreItemProviderLink>().Init(record->Sku, *provider);
}
