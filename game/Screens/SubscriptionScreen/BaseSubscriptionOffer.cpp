/*
 * Shows a product's price on the card and keeps a pointer to the product, which must therefore
 * outlive its use here.
 */
#include "game/Screens/SubscriptionScreen/BaseSubscriptionOffer.h"

#include "game/KVOD/Bank/BankProduct.h"

REGISTER_COMPONENT(BaseSubscriptionOffer)

void BaseSubscriptionOffer::SetProduct(const BankProduct& product, const BankProduct*) {
    _product = &product;
    _price->SetText(product.Price);
}
