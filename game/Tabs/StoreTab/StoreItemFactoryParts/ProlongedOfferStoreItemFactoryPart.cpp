/*
 * Builds a tile for the current product of the prolonged offer while that offer is active, and
 * reports the offer's remaining time. The record comes from the store or, for a bought offer, is
 * made from the SKU alone. The tile is then linked to the offer's manager.
 */
#include "game/Tabs/StoreTab/StoreItemFactoryParts/ProlongedOfferStoreItemFactoryPart.h"

#include "game/Extensions/StringExtensions.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/Managers/ProlongedOffer/ProlongedOfferManager.h"
#include "game/Tabs/StoreTab/StoreAndShowcaseItemNames.h"
#include "game/Tabs/StoreTab/StoreItemProviderLink.h"

REGISTER_COMPONENT(ProlongedOfferStoreItemFactoryPart)

bool ProlongedOfferStoreItemFactoryPart::CanBeApplied(const std::string& name) const {
    return EqualsIgnoreCase(name, StoreAndShowcaseItemNames::ProlongedOffer) &&
           Game::ProlongedOfferManager()->IsActive();
}

void ProlongedOfferStoreItemFactoryPart::Create(const std::string&, IStoreItemsContainer& container) const {
    const ProlongedOfferManager& offer = *Game::ProlongedOfferManager();
    // The record is returned by value, and an empty SKU in it means that the store has none.
    StoreData record = Store::FindStoreDataByProductId(offer.ActualOfferSku());
    // A bought offer keeps its tile for its rewards, also when the store doesn't sell it any more.
    if (record.Sku.empty() && offer.IsOfferBought())
        record = {.Sku = offer.ActualOfferSku(), .SpecialText = "store_prolonged_title"};
    // This check follows the fallback above, because the fallback supplies the SKU that is
    // checked.
    if (!offer.IsProductAvailableForPurchase(record.Sku)) return;
    Setup(container.InsertItem(_itemTemplate), record, container).Add<StoreItemProviderLink>().Init(record.Sku, offer);
}

TimeSpan ProlongedOfferStoreItemFactoryPart::GetTimer() const {
    return Game::ProlongedOfferManager()->GetTimer();
}
