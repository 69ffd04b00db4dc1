/*
 * Chooses which packs of an offer to show, keeping the provider's order, and fills the popup by
 * their names.
 */
#include "game/PopUps/Offers/BaseOfferWithGoodsPopup.h"

#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Offers/IOfferWithStoreItemProvider.h"

REGISTER_COMPONENT(BaseOfferWithGoodsPopup)

std::vector<StoreData> BaseOfferWithGoodsPopup::SetupOffer(const IOfferWithStoreItemProvider& offer,
                                                           const PurchaseSourceInfo& info) {
    std::vector<StoreData> packs = offer.GetStoreItems();
    // Comes before the price check, so an unavailable pack can't count as one with a price.
    std::erase_if(packs, [&](const StoreData& pack) { return !offer.IsOfferItemAvailable(pack.Sku); });
    // Of three available packs with a single price among them, one is shown; with no price at all,
    // all three are.
    const auto hasPrice = [](const StoreData& pack) { return Game::BankController()->GetProduct(pack.Sku) != nullptr; };
    // Without any price the packs stay, and their tiles say that the store isn't available.
    if (std::ranges::any_of(packs, hasPrice)) std::erase_if(packs, std::not_fn(hasPrice));
    std::vector<std::string> names;
    for (const StoreData& pack : packs)
        names.push_back(pack.Name);
    FillWith(names, info);
    return packs;
}
