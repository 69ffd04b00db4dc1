#include "game/PopUps/Offers/BaseOfferWithGoodsPopup.h"

#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Offers/IOfferWithStoreItemProvider.h"

REGISTER_COMPONENT(BaseOfferWithGoodsPopup)

void BaseOfferWithGoodsPopup::SetupOffer(const IOfferWithStoreItemProvider& offer, const PurchaseSourceInfo& info) {
    std::vector<std::string> names;
    for (const StoreData& item : offer.GetStoreItems())
        if (offer.IsOfferItemAvailable(item.Sku) && Game::BankController()->GetPriceText(item.Sku))
            names.push_back(item.Name);
    FillWith(names, info);
}
