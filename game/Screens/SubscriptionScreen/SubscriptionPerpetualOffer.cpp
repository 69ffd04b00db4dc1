/*
 * Switches the card between its normal look and its offer look. The price shown and the product
 * returned both depend on whether the offer is active at that moment, so the choice isn't stored.
 * Refresh runs once when the product is set and again at each change of the offer.
 */
#include "game/Screens/SubscriptionScreen/SubscriptionPerpetualOffer.h"

#include "engine/Ui/Caption.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankProduct.h"
#include "game/Managers/PerpetualSubscriptionOffer/PerpetualSubscriptionOfferManager.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(SubscriptionPerpetualOffer)

static const BankProduct* FindCheaperProduct() {
    const PerpetualSubscriptionOfferManager& offer = *Game::PerpetualSubscriptionOfferManager();
    return offer.IsActive() ? offer.GetProduct() : nullptr;
}

const BankProduct& SubscriptionPerpetualOffer::Product() const {
    const BankProduct* cheaper = FindCheaperProduct();
    return cheaper ? *cheaper : Super::Product();
}

void SubscriptionPerpetualOffer::SetProduct(const BankProduct& product, const BankProduct* monthProduct) {
    Super::SetProduct(product, monthProduct);
    // Uses the parameter, since Product() may already return the cheaper product.
    _offerCrossedOutPriceText->SetText("<s>" + product.Price + "</s>");
    Game::PerpetualSubscriptionOfferManager()->OnOfferActiveChanged.Add(this, &SubscriptionPerpetualOffer::Refresh);
    Refresh();
}

void SubscriptionPerpetualOffer::Refresh() {
    const bool isOnOffer = FindCheaperProduct();
    for (const Ref<Object>& part : _normalObjects)
        part->SetActive(!isOnOffer);
    for (const Ref<Object>& part : _offerObjects)
        part->SetActive(isOnOffer);
    _price->SetText(Product().Price);
    if (isOnOffer) {
        _offerDiscountText->SetText(Game::PerpetualSubscriptionOfferManager()->GetDiscountText());
        _offerTimer->Launch([] { return Game::PerpetualSubscriptionOfferManager()->GetTimer(); });
    }
    // Comes last, so that listeners that call Product() find the card up to date.
    OnProductChanged();
}
