/*
 * Finds the store's packs that belong to an offer and checks whether the bank has a price text for
 * a pack.
 */
#include "game/Managers/Offers/IOfferWithStoreItemProvider.h"

#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/GameBalance.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"

std::vector<StoreData> IOfferWithStoreItemProvider::FindStoreItems(const std::vector<std::string>& skus) {
    std::vector<StoreData> found;
    // The outer loop runs over the store, which gives the result its order. SKUs that the store
    // doesn't have are left out.
    for (const StoreData& item : Game::StoreConfig()->Items)
        if (std::ranges::count(skus, item.Sku)) found.push_back(item);
    return found;
}

bool IOfferWithStoreItemProvider::HasPrice(const StoreData& item) {
    return Game::BankController()->GetPriceText(item.Sku).has_value();
}
